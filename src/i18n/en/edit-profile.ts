/**
 * Labels the profile form in English and words the outcomes of entering a gift code.
 * `fieldMaxLength` serves several fields through `%{field}`; its "less than" excludes the number
 * itself, so a `length` of 21 promises room for 20 characters.
 */
export default {
  pageTitle: { label: 'Profile' },
  avatar: { label: 'Avatar' },
  gender: { label: 'How do you want to be called?' },
  submitButton: { label: 'Save' },
  nickname: { label: 'Nickname', placeholder: 'Your Name' },
  introduction: { label: 'Introduction', placeholder: 'This will be displayed in your profile.' },
  giftCode: {
    invalidCodeError: 'The code is invalid.',
    alreadyUsedError: 'The code has already been used.',
    expiredError: 'The code has expired.',
    limitError: 'The code has reached its limit.',
    successToast: 'The code has been successfully used.',
  },
  fieldMaxLength: '%{field} must be less than %{length} characters.',
} as const;
