/**
 * Tells a creator in English what a recommendation brings and what it forbids afterwards, before
 * offering a confirm and a cancel button. `label1` is the opening half of a sentence that the
 * numbered `label2` and `label3` complete.
 */
export default {
  recommendToast: {
    title: 'Recommended Character',
    label1:
      'To ensure a stable and high-quality experience for all users, once your character is recommended',
    label2: '1. Your character will gain greater exposure',
    label3:
      "2. You cannot delete or set the character to private, all future edits will require approval by our editors (don't worry, standard character editing will be approved)",
    button1: 'Got it',
    button2: 'Cancel',
  },
  toastMsg: 'Please do not submit repeatedly',
} as const;
