/*
 * Vietnamese labels for editing a profile, with one message for each gift code outcome. The
 * wording of fieldMaxLength is strict: with %{length} at 20 it asks for fewer than 20 characters,
 * so 19 is the longest it describes.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Hồ sơ' },
  avatar: { label: 'Ảnh đại diện' },
  gender: { label: 'Bạn muốn được gọi thế nào?' },
  submitButton: { label: 'Lưu' },
  nickname: { label: 'Biệt danh', placeholder: 'Tên của bạn' },
  introduction: { label: 'Giới thiệu', placeholder: 'Nội dung này sẽ hiển thị trong hồ sơ của bạn.' },
  giftCode: {
    invalidCodeError: 'Mã không hợp lệ.',
    alreadyUsedError: 'Mã đã được sử dụng.',
    expiredError: 'Mã đã hết hạn.',
    limitError: 'Mã đã hết lượt sử dụng.',
    successToast: 'Đã sử dụng mã thành công.',
  },
  fieldMaxLength: '%{field} phải ít hơn %{length} ký tự.',
} satisfies Namespace<'editProfile'>;
