/*
 * Polish wording for the first-run steps that ask for gender, age, interests and notification
 * permission, together with the messages shown when a choice is missing.
 */
import type { Namespace } from '../texts';

/**
 * In gender, just label is translated; value, show and display keep their fixed content. The
 * numbers do not follow list order (male 2, female 1, other 3), so never derive them from the
 * position. The trailing spaces in label3 and label4 keep the sentence pieces apart when they are
 * joined: label4 and label5 give "postaci, które mogą Cię zainteresować".
 */
export default {
  gender: [
    { label: '👨 Mężczyzna', value: 2, show: 'Male', display: '👨 Male' },
    { label: '👩 Kobieta', value: 1, show: 'Female', display: '👩 Female' },
    { label: '🤖 Inne', value: 3, show: 'Others', display: '🤖 Others' },
  ],
  yourGender: 'Twoja Płeć',
  yourAge: 'Twój Wiek',
  genderIntro:
    'Treści polecane osobom niepełnoletnim i ich aktywność podlegają ścisłym ograniczeniom; wszelkie treści NSFW i inne nieodpowiednie materiały są dla nich zabronione.',
  buttonContinue: 'Kontynuuj',
  buttonStart: 'Zacznij Teraz',
  buttonSetting: 'Otwórz Ustawienia',
  buttonSkip: 'Pomiń',
  charaterLove: 'Jakie typy postaci na Kivotalk Cię interesują?',
  label1: 'Włącz Powiadomienia',
  label2: 'Włącz przypomnienia w ustawieniach, aby nie przegapić wiadomości od botów',
  label3: 'Odkryj ponad ',
  label4: 'postaci, które mogą ',
  label5: 'Cię zainteresować',
  label10: 'Wybierz od 1 do 4 typów.',
  toastError: 'Proszę wybrać swoją płeć',
  toastErrorInterestGender: 'Proszę wybrać płeć, która Cię interesuje',
  toastErrorInterestCharacter: 'Proszę wybrać ulubione typy postaci',
  likes: 'Jaka płeć Cię interesuje?',
  likesDescription:
    'Możesz wybrać więcej niż jedną. Na stronie głównej polecimy Ci postacie tej płci, która Cię interesuje.',
} satisfies Namespace<'boarding'>;
