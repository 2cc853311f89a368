/*
 * Provides the Italian texts of a Valentine's interview event: rules, interview captions and
 * messages for the running and finished event.
 */
import type { Namespace } from '../texts';

/**
 * The event period is written out inside rules.content, so moving the event means editing this
 * string. Strings containing an Italian apostrophe use double quotes or backticks, which avoids
 * escaping it.
 */
export default {
  rules: {
    title: 'Evento Speciale di San Valentino',
    content: `Che cosa direbbe il tuo personaggio preferito in un'intervista di San Valentino — dieci domande, dieci risposte date con il cuore?

1. Periodo dell'evento: 13.02 – 25.02. Durante l'evento, ogni utente può guardare gratis l'intervista di un personaggio.
2. Le interviste che hai guardato restano salvate. Scegli lo stesso personaggio per rivederle.
3. Al termine dell'evento non potrai più sbloccare nuove interviste, ma potrai rivedere quelle già sbloccate.`,
    button: 'Ho capito',
  },
  pageTitle: 'Intervista di Strada di San Valentino',
  interviewee: 'Intervistato',
  view: 'Guarda',
  activityActive: 'Chatta con almeno 1 personaggio per guardare la sua intervista.',
  activityEnd: 'Questo evento è terminato. Non perderti il prossimo!',
  interviewTime: "Ora dell'intervista:",
  interviewLocation: "Luogo dell'intervista:",
  interviewInterviewee: 'Intervistato:',
  selectCharacter: 'Seleziona un personaggio',
  confirmBtn: 'Conferma',
  afterword: 'Epilogo',
} satisfies Namespace<'activityFestival'>;
