/*
 * Collects the Spanish wording for the app's dialogs, from chat resets and account deletion to age
 * notices and code entry, with one nested object per dialog. Nothing here decides which dialog
 * opens or what a button does; it only offers the words. Some sentences are split over several
 * labels so that a part in the middle can be shown differently, which makes the order and the edge
 * spaces of those pieces part of the text. Limits such as the 3 history entries are written out as
 * words rather than passed in, so they must follow the rule they describe.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: '¿Te gusta Kivotalk?',
    subTitle: '¡Tu opinión es importante para nosotros!',
    giveFeedback: 'Dar Opinión',
    rate5Stars: 'Dar 5 Estrellas',
  },
  picker: { button1: 'Cancelar', button2: 'Confirmar' },
  newVersion: { button1: 'Actualizar Ahora', button2: 'Más Tarde' },
  chatBrank: {
    title: '¿Quieres iniciar un chat nuevo?',
    label1: 'El historial de un personaje está limitado a 3 entradas. Para desbloquear más, actualiza a',
    label2: 'la suscripción Kivotalk Pro y Ultra',
    label3: '. Haz clic en el botón de abajo para ver las opciones de suscripción.',
    button1: 'No, gracias',
    button2: 'Actualizar Plan',
    label4: 'El historial de un personaje está limitado a 3 conversaciones.',
    button3: 'Entendido',
  },
  chatContext: {
    title: 'Para Usuarios Pro y Ultra',
    label1: 'Solo los usuarios de\u00a0',
    label2: 'suscripción Kivotalk Pro y Ultra',
    label3: ' pueden usar estas funciones. Puedes hacer clic en el botón de abajo para ver tu suscripción.',
    button1: 'No, gracias',
    button2: 'Actualizar Plan',
  },
  chatHistoryDelete: {
    title: 'Eliminar Historial de Chat',
    label1:
      'Se perderán las memorias, la afinidad y el historial. ¿Estás seguro de querer eliminar estos mensajes?',
    button1: 'No',
    button2: 'Eliminar',
  },
  chatSettings: {
    title: 'Longitud de Respuesta y Memoria',
    label1: 'Longitud Máxima de Respuesta',
    label2:
      'Es la longitud de la respuesta más larga que puede escribir la IA. Con un límite más alto, puede contarte más en un solo mensaje.',
    label3: 'Longitud Máxima de Respuesta',
    label4:
      'Indica cuánto recuerda la IA de tu conversación. Con más memoria, puede retomar mensajes más antiguos.',
  },
  deleteAccount: {
    title: '¿Estás seguro?',
    label1: 'Esta acción no se puede deshacer.',
    label2: 'Perderás toda la información de tu cuenta: personajes, historial de chat, seguidores, etc.',
    label3: 'Para confirmar, ingresa tu ID de usuario (puedes copiarlo en Configuración de la cuenta)',
    label4: 'Nota: Una vez eliminada, no podrás volver a registrar la misma cuenta durante 7 días.',
    button1: 'Cancelar',
    button2: 'Eliminar Cuenta',
    placeholder: 'Tu ID de usuario',
    errorToast1: 'Por favor, ingresa tu ID de usuario',
  },
  inviteCode: {
    title: 'Ingresar Código de Invitación',
    label1: 'Ingresa el código de invitación que recibiste.',
    label2: 'Cada usuario solo puede ser invitado una vez.',
    button1: 'Confirmar',
  },
  chatReset: {
    title: 'Reiniciar el chat',
    label1:
      'Al reiniciar, se eliminarán todas las memorias, la afinidad y el historial, y tu personaje volverá a ser el predeterminado. ¿Estás seguro de reiniciar el chat?',
    button1: 'No',
    button2: 'Reiniciar',
  },
  chatModal1: {
    title: 'No te quedan corazones.',
    label1: '',
    label2:
      'Inicia sesión mañana para obtener la recompensa diaria gratuita o compra más para continuar chateando.',
    button1: 'Obtener más corazones',
    button2: 'Ver Recompensa Diaria',
  },
  chatModal: {
    title: 'No te quedan corazones 😭',
    label1:
      '¡Vuelve mañana para obtener la recompensa diaria gratuita o compra más para continuar chateando! ✨',
    button1: 'Obtener más corazones',
  },
  affinity: {
    affinity: '❤️‍🔥Afinidad',
    beta: 'Beta',
    label: 'Tus palabras cambiarán el ánimo del personaje y el afecto que siente por ti',
    chatButton: 'Listo',
    label2: '❤️Afinidad',
    label3: 'El personaje reaccionará a tus palabras con emojis según su estado de ánimo',
    label4: 'Encantado de conocerte',
  },
  messageEdit: { button1: 'Cancelar', button2: 'Editar' },
  mentionPopup: {
    button: 'Confirmar',
    label1: '¿A quién quieres mencionar con @?',
    label2: 'Quien menciones con @ siempre responderá a tu post.',
  },
  checkAgeModal: {
    button: 'Confirmar',
    title11: 'Aviso de Contenido',
    label11:
      'Parte del contenido puede ser explícito y es solo para adultos. No es apto para menores de 18 años.',
    title22: 'Aviso de Contenido Limitado',
    label22: 'Algunas funciones y contenidos no están disponibles para ti por restricciones de edad.',
    label33: 'Esto nos ayuda a proteger a los usuarios menores de 18 años.',
    label44: 'Ya soy mayor de 18 años',
    label55: 'Al continuar usando Kivotalk, aceptas los',
    label66: 'Términos de servicio ',
    label77: 'No, ya soy mayor de 18 años',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Aviso de Registro',
    label1: 'Tu cuenta anterior ha sido eliminada. Por favor, espera 7 días antes de volver a registrarte.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Ingresar código de regalo',
    label1:
      'Ingresa el código de regalo que recibiste. Síguenos en {{link_discord}} o {{link_x}} para obtener más códigos.',
    label2: 'Cada código de regalo solo se puede canjear una vez por usuario.',
    button1: 'Confirmar',
  },
} satisfies Namespace<'dialog'>;
