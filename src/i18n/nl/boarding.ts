/*
 * Supplies the Dutch texts of the first steps in the app: gender, age, notifications and the kinds
 * of characters the user likes.
 */
import type { Namespace } from '../texts';

/**
 * In `gender`, just `label` is translated; `show` and `display` stay in English. Its `value`
 * doesn't follow the list order, since man is 2 and woman is 1, so look entries up by `value` and
 * not by position. `label3` to `label5` are pieces of one sentence, and the trailing space of
 * `label3` keeps it from running into what follows.
 */
export default {
  gender: [
    { label: '👨 Man', value: 2, show: 'Male', display: '👨 Male' },
    { label: '👩 Vrouw', value: 1, show: 'Female', display: '👩 Female' },
    { label: '🤖 Anders', value: 3, show: 'Others', display: '🤖 Others' },
  ],
  yourGender: 'Jouw Geslacht',
  yourAge: 'Jouw Leeftijd',
  genderIntro:
    'Voor minderjarigen gelden strenge beperkingen op wat ze te zien krijgen en kunnen doen. Alle NSFW-inhoud en andere ongepaste inhoud is voor hen verboden.',
  buttonContinue: 'Doorgaan',
  buttonStart: 'Nu Beginnen',
  buttonSetting: 'Instellingen Openen',
  buttonSkip: 'Overslaan',
  charaterLove: 'Wat voor personages op Kivotalk spreken je aan?',
  label1: 'Ontvang Meldingen',
  label2: 'Zet meldingen aan in de instellingen, zodat je geen berichten van de bots mist',
  label3: 'Ontdek meer dan ',
  label4: 'personages die misschien',
  label5: 'helemaal bij je passen',
  label10: 'Kies 1-4 types.',
  toastError: 'Kies je geslacht',
  toastErrorInterestGender: 'Kies het geslacht waar je voorkeur naar uitgaat',
  toastErrorInterestCharacter: 'Kies de types personages die je leuk vindt',
  likes: 'Naar welke personages gaat je voorkeur uit?',
  likesDescription:
    'Je kunt er meer dan één kiezen. Op de startpagina bevelen we personages aan van het geslacht dat je voorkeur heeft.',
} satisfies Namespace<'boarding'>;
