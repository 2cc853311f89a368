/*
 * Supplies the Spanish texts for a Valentine event in which users unlock interviews with
 * characters. The rules, the prompt while the event runs and the notice after its end describe the
 * same event, so a change in its terms has to reach all of them.
 */
import type { Namespace } from '../texts';

/**
 * The wording "Entrevistado" exists twice: interviewee is the bare word, while
 * interviewInterviewee ends in a colon like the time and place labels beside it, ready for a value
 * to follow. The numbered rules keep their own line breaks, and the period in the first one is
 * plain text, not a slot.
 */
export default {
  rules: {
    title: 'Evento Especial de San Valentín',
    content: `¿Qué diría tu personaje favorito en una entrevista de San Valentín, con diez preguntas respondidas desde el corazón?

1. Periodo del evento: 13.02 – 25.02. Durante el evento, cada usuario puede ver gratis la entrevista de un personaje.
2. Las entrevistas que hayas visto quedan guardadas. Elige el mismo personaje para volver a verlas.
3. Cuando termine el evento, ya no podrás desbloquear entrevistas nuevas, pero sí ver las que hayas desbloqueado.`,
    button: 'Entendido',
  },
  pageTitle: 'Entrevista Callejera de San Valentín',
  interviewee: 'Entrevistado',
  view: 'Ver',
  activityActive: 'Chatea con al menos un personaje para ver su entrevista.',
  activityEnd: 'Este evento ha terminado. ¡No te pierdas el próximo!',
  interviewTime: 'Hora de la entrevista:',
  interviewLocation: 'Lugar de la entrevista:',
  interviewInterviewee: 'Entrevistado:',
  selectCharacter: 'Selecciona un personaje',
  confirmBtn: 'Confirmar',
  afterword: 'Epílogo',
} satisfies Namespace<'activityFestival'>;
