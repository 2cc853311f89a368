/*
 * Arabic title and save button of the gender preference.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: 'تفضيل الجنس' }, button: 'حفظ' } satisfies Namespace<'genderPreference'>;
