/*
 * Supplies the Italian onboarding texts: gender and age questions, interest selection,
 * notification prompts and the errors shown when a choice is lacking.
 */
import type { Namespace } from '../texts';

/**
 * Gender values are 2, 1 and 3 in display order, so use value and not the array position to
 * identify a choice. label3, label4 and label5 form one sentence with room for a number after
 * label3, whose trailing space keeps the two apart.
 */
export default {
  gender: [
    { label: '👨 Maschio', value: 2, show: 'Maschio', display: '👨 Maschio' },
    { label: '👩 Femmina', value: 1, show: 'Femmina', display: '👩 Femmina' },
    { label: '🤖 Altri', value: 3, show: 'Altri', display: '🤖 Altri' },
  ],
  yourGender: 'Il tuo genere',
  yourAge: 'La tua età',
  genderIntro:
    'I contenuti consigliati ai minori e le loro attività saranno soggetti a rigide limitazioni; tutti i contenuti NSFW o comunque inappropriati saranno vietati.',
  buttonContinue: 'Continua',
  buttonStart: 'Inizia ora',
  buttonSetting: 'Apri le impostazioni',
  buttonSkip: 'Salta',
  charaterLove: 'Quali tipi di personaggi ti interessano su Kivotalk?',
  label1: 'Ricevi le notifiche',
  label2: 'Attiva i promemoria nelle impostazioni per non perdere i messaggi dei bot',
  label3: 'Scopri oltre ',
  label4: 'personaggi che potrebbero',
  label5: 'interessarti',
  label10: 'Seleziona da 1 a 4 tipi.',
  toastError: 'Per favore seleziona il tuo genere',
  toastErrorInterestGender: 'Per favore seleziona il genere che ti interessa',
  toastErrorInterestCharacter: 'Per favore seleziona i tipi di personaggi che ti piacciono',
  likes: 'Che tipo di personaggi preferisci?',
  likesDescription:
    'Puoi sceglierne più di uno. Nella home page ti consiglieremo personaggi del genere che ti interessa.',
} satisfies Namespace<'boarding'>;
