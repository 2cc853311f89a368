/**
 * Provides the English wording for the first questions to a new user: gender, age, notifications
 * and preferred characters. A gender's `value` does not follow its position: Male comes first with
 * 2, Female second with 1, Others last with 3. `show` is the name without the emoji that `label`
 * and `display` carry. `label3` to `label5` are pieces of one sentence, with a gap for a number
 * after `Explore over `, so the blanks at their ends matter. The limit of 1-4 types is fixed in
 * the words of `label10`.
 */
export default {
  gender: [
    { label: '👨 Male', value: 2, show: 'Male', display: '👨 Male' },
    { label: '👩 Female', value: 1, show: 'Female', display: '👩 Female' },
    { label: '🤖 Others', value: 3, show: 'Others', display: '🤖 Others' },
  ],
  yourGender: 'Your Gender',
  yourAge: 'Your Age',
  genderIntro:
    'Content recommended to minors and the behavior of minors will be strictly restricted; all NSFW or other inappropriate content will be prohibited.',
  buttonContinue: 'Continue',
  buttonStart: 'Start Now',
  buttonSetting: 'Open Setting',
  buttonSkip: 'Skip',
  charaterLove: 'Which types of characters on Kivotalk are you interested in?',
  label1: 'Get Notified',
  label2: "Turn on reminders in settings so you don't miss messages from the bots",
  label3: 'Explore over ',
  label4: 'characters that you might  ',
  label5: 'be interested in',
  label10: 'Select 1-4 types.',
  toastError: 'Please select your gender',
  toastErrorInterestGender: 'Please select your interest gender',
  toastErrorInterestCharacter: 'Please select the character types you like',
  likes: 'What kind of character content do you prefer?',
  likesDescription:
    'You can select more than one. We will recommend characters of the gender you are interested in on the main page.',
} as const;
