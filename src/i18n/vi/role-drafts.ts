/*
 * Vietnamese text for the saved drafts page, its delete confirmation and the notice shown when no
 * more drafts fit.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is written into label1, so it has to follow the real limit by hand. button1
 * opens the drafts and button2 closes the notice, although button2 is listed first.
 */
export default {
  pageTitle: { label: 'Bản nháp' },
  empty: { label: 'Chưa có bản nháp nào' },
  delete: { confirm: 'Xóa bản nháp này?', yes: 'Có', no: 'Không' },
  draftToast: {
    title: 'Đã đạt giới hạn bản nháp',
    label1: 'Bạn đã đạt giới hạn tối đa 30 bản nháp.',
    label2: 'Để lưu bản nháp mới này, vui lòng xóa bớt một hoặc nhiều bản nháp hiện có.',
    button2: 'Đóng',
    button1: 'Xem bản nháp',
  },
} satisfies Namespace<'roleDrafts'>;
