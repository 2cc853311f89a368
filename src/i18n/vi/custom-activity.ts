/*
 * Vietnamese notice shown around a character being recommended, plus a repeat-submission message.
 * Label1 introduces the two numbered consequences in label2 and label3, so their order matters:
 * more exposure first, then the ban on deleting or hiding the character and the approval needed
 * for edits.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: 'Nhân vật được đề xuất',
    label1:
      'Để đảm bảo trải nghiệm ổn định và chất lượng cho mọi người dùng, khi nhân vật của bạn được đề xuất',
    label2: '1. Nhân vật của bạn sẽ được hiển thị nhiều hơn',
    label3:
      '2. Bạn không thể xóa nhân vật hoặc chuyển sang riêng tư, mọi chỉnh sửa sau này đều cần biên tập viên của chúng tôi phê duyệt (bạn yên tâm, các chỉnh sửa thông thường đều sẽ được duyệt)',
    button1: 'Đã hiểu',
    button2: 'Hủy',
  },
  toastMsg: 'Vui lòng không gửi nhiều lần',
} satisfies Namespace<'customActivity'>;
