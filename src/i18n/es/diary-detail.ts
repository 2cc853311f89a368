/*
 * Provides the Spanish text for a character's diary: page title, unlock prompt, diary kinds, and
 * the rules for how entries are earned or bought. The rules are prose only; the selection and
 * pricing they describe happen elsewhere. %{MYCODE} and %{char} both stand for the character whose
 * diary it is.
 */
import type { Namespace } from '../texts';

/**
 * The free diary needs more than 5 messages the day before, so 6 is the least that counts, while a
 * paid unlock needs only 1. Say A got 20 messages, B 12 and C 6: A writes the free diary. If A's
 * was already bought, it passes to B, and if all three were bought, none is written that day. The
 * price of 20 hearts is typed into both content_21 and content_51, so a new price means editing
 * both. The stages in diaryConfig follow the order given in content_31: crush, lover, partner.
 */
export default {
  pageTitle: { title: '%{MYCODE} Diario' },
  button: { label: 'Comenzar Chat' },
  unlockDiary: {
    title: 'Desbloquear el diario',
    content: '¿Estás seguro de querer desbloquear el diario de este día?',
    button: 'Desbloquear',
  },
  diaryConfig: {
    crush: 'Diario de enamorado de %{char}: El latido secreto',
    lover: 'Diario de amante de %{char}: Dos corazones, un latido',
    partner: 'Diario de pareja de %{char}: Días entrelazados',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Diario bloqueado',
      label: 'Surge de las conversaciones diarias, pero debes desbloquearlo para leerlo.',
    },
    {
      id: 2,
      title: 'Diario normal',
      label: 'Se obtiene con las conversaciones diarias y se puede leer de inmediato.',
    },
    {
      id: 3,
      title: 'Diario especial',
      label: 'Un diario poco común que se desbloquea al subir tu nivel de afinidad.',
    },
  ],
  diaryRules: {
    title: 'Reglas del diario',
    label_11: '1. Cómo se generan los diarios',
    content_11: `Cada día recibes un diario gratis, escrito por un personaje al que hayas enviado más de 5 mensajes el día anterior.
- Horario: El diario se escribe todos los días entre las 10:00 a. m. y las 12:00 p. m. Te avisaremos cuando esté listo.
- Orden: Tiene prioridad el personaje al que más mensajes hayas enviado.`,
    label_21: '2. Cómo desbloquear diarios',
    content_21: `- Cómo: Elige una fecha bloqueada en el calendario y desbloquea su diario por 20 corazones.
- Condición: Haber enviado al personaje al menos 1 mensaje el día anterior a esa fecha.
- Plazo: Ninguno. Puedes desbloquear el diario más adelante, cuando quieras.`,
    label_31: '3. Diarios especiales',
    content_31:
      'Los diarios especiales aparecen a medida que te acercas a un personaje y vuestra relación se hace más profunda. Hay tres etapas: enamorado → amante → pareja. ¡Sigue chateando para llegar a la siguiente!',
    label_41: '4. Diarios especiales y diarios normales',
    content_41: `- El mismo día: Si un día hay un diario especial, este sustituye al diario normal.
- Ya desbloqueado: Aunque hayas desbloqueado antes un diario normal, puedes recibir uno especial.`,
    label_51: '5. Diarios gratuitos y diarios de pago',
    content_51: `- Siguiente personaje: Si ya pagaste por desbloquear el diario del primer personaje, el diario gratuito pasa al segundo con más mensajes, y así sucesivamente.
- Sin diario gratuito: Si pagaste por desbloquear los diarios de todos esos personajes, ese día no se escribe ningún diario gratuito.
- Más diarios: Después del diario gratuito, cada diario adicional cuesta 20 corazones.`,
  },
  nodiary: '%{MYCODE} no ha escrito en su diario hoy.',
  congratulations: '¡Felicidades!',
  check: 'Ver',
  diaryUnlocked: 'Diario desbloqueado.',
  diaryLockedFaild: 'No se pudo desbloquear el diario. Por favor, inténtelo de nuevo.',
  typeDiary: 'Tipos de Diario',
  specialDiaryTips: 'Te he dejado un diario especial.',
} satisfies Namespace<'diaryDetail'>;
