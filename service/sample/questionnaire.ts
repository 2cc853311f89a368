/*
 * Describes a questionnaire as data: an introduction with HTML tags and a list of fields in the
 * order of the questions. Each field has its own formkey, which tells its answer apart from the
 * others, and a type that selects the kind of input. Choices are built by one small helper, so
 * what the user reads is also what is sent as the value.
 */
import type { FormConfig } from '../../src/core/api/support';

/**
 * Uses each text as both label and value: options('1', '2') gives { label: '1', value: '1' } and {
 * label: '2', value: '2' }. Rewording a choice therefore also changes its value, and answers given
 * earlier would no longer match it.
 */
const options = (...values: string[]) => values.map((value) => ({ label: value, value }));

/**
 * Keep the formkeys different from each other, and stable once answers exist. 'wish' is the one
 * field marked optional. The two fields with hasInput are those whose choices end in 'Others',
 * where a ready-made answer may not be enough.
 */
export const QUESTIONNAIRE: FormConfig = {
  intro:
    '<b>Help us make Kivotalk better.</b><br>It takes about two minutes. Afterwards your hearts wait in the reward tab.',
  options: [
    {
      formkey: 'recommend',
      type: 'select',
      label: 'Would you recommend Kivotalk to a friend?',
      options: options('1', '2', '3', '4', '5'),
    },
    {
      formkey: 'enjoys',
      type: 'checkbox',
      label: 'What do you enjoy most?',
      subLabel: 'Tick as many as you like.',
      options: options('Long stories', 'Everyday talk', 'Creating characters', 'Others'),
      hasInput: true,
    },
    {
      formkey: 'found_by',
      type: 'radio',
      label: 'How did you find us?',
      options: options('A friend', 'The app store', 'Social media', 'Others'),
      hasInput: true,
    },
    {
      formkey: 'visits',
      type: 'dropdown',
      label: 'How often do you come by?',
      options: options('Every day', 'A few times a week', 'Now and then'),
    },
    // The app does not know this type: it neither shows it nor waits for an answer.
    { formkey: 'edition', type: 'hidden', label: 'Edition', selected: ['1'] },
    {
      formkey: 'wish',
      type: 'textarea',
      label: 'What should we build next?',
      placeholder: 'Big or small, we read them all.',
      optional: true,
    },
  ],
};
