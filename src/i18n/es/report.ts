/*
 * Spanish wording for a report form, with the problem and surface choices offered as label and
 * value pairs.
 */
import type { Namespace } from '../texts';

/**
 * Only label is translated; value stays a fixed English string, so 'Algo más' still yields
 * 'Something else'. Reword labels freely, but leave the values alone.
 */
export default {
  pageTitle: { label: 'Reportar' },
  submitButton: { label: 'Enviar' },
  content: { placeholder: 'Ingresa más detalles sobre tu reporte' },
  surfaceLabel: 'Selecciona qué quieres reportar',
  problemLabel: 'Selecciona un problema para reportar',
  problems: [
    { label: 'Contenido sexual', value: 'Sexual content' },
    { label: 'Suicidio o autolesión', value: 'Suicide or self-harm' },
    { label: 'Seguridad infantil', value: 'Child safety' },
    { label: 'Discurso de odio y discriminación', value: 'Hate speech and discrimination' },
    { label: 'Algo más', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Imagen', value: 'Image' },
    { label: 'Nombre/Eslogan', value: 'Name/Tagline' },
    { label: 'Saludo', value: 'Greeting' },
    { label: 'Mensajes', value: 'Messages' },
    { label: 'Otros', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
