/*
 * Vietnamese search label and no-results message for the FAQ.
 */
import type { Namespace } from '../texts';

export default { empty: { label: 'Không tìm thấy kết quả' }, search: 'Tìm kiếm' } satisfies Namespace<'faq'>;
