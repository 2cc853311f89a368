/*
 * Supplies the Japanese title and save label for the gender setting.
 */
import type { Namespace } from '../texts';

export default { pageTitle: { label: '性別設定' }, button: '保存' } satisfies Namespace<'genderPreference'>;
