/**
 * Supplies the English row labels of an account settings page, each wrapped in an object with a
 * label.
 */
export default {
  pageTitle: { label: 'Account Setting' },
  email: { label: 'Email Address' },
  userId: { label: 'User ID' },
  userName: { label: 'UserName' },
  delete: { label: 'Delete Account' },
  version: { label: 'App Version' },
  age: { label: 'Age' },
  genderPreference: { label: 'Gender Preference' },
} as const;
