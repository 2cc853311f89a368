/*
 * Spanish texts for a feedback form: the message, contact details, an attachment, a yes/no choice
 * and a feedback category.
 */
import type { Namespace } from '../texts';

/**
 * In tabs and tab2s the value is an English key, such as 'bugs' for '🐛Errores'. Emoji belong to
 * the label alone, so they can change without touching the key.
 */
export default {
  pageTitle: { label: 'Comentarios' },
  info: { label: 'Tus datos de contacto' },
  submitButton: { label: 'Enviar' },
  attachment: { label: 'Archivo adjunto' },
  reason: {
    label: '¿Qué quieres decirnos?',
    placeholder: 'Ingresa aquí tus comentarios. ¡Tu opinión significa mucho para nosotros! 🌟',
  },
  feedback: {
    label: '¿Necesitas una respuesta de Kivotalk?',
    placeholder: '¿Cómo podemos contactarte? (discord/correo/otros)',
  },
  tabs: [
    { label: 'Sí', value: 'yes' },
    { label: 'No', value: 'no' },
  ],
  tab2s: [
    { label: '🐛Errores', value: 'bugs' },
    { label: '🙋Sugerencias', value: 'suggestion' },
    { label: 'Otros', value: 'others' },
    { label: 'Suscripción', value: 'subscription' },
  ],
  errorToast1: 'Por favor, complete todos los campos requeridos.',
} satisfies Namespace<'survey'>;
