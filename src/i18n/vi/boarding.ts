/*
 * Vietnamese texts for the first steps of a new user, from gender and age to favourite kinds of
 * character and notifications. Labels are translated, while the numeric gender codes match the
 * Thai ones, so a stored 2 means male in both.
 */
import type { Namespace } from '../texts';

/**
 * `label3`, `label4` and `label5` form "Khám phá hơn nhân vật có thể khiến bạn thích thú"; without
 * the spaces that end the first two, words would run together. The range of 1 to 4 in `label10` is
 * plain text and enforces nothing.
 */
export default {
  gender: [
    { label: '👨 Nam', value: 2, show: 'Nam', display: '👨 Nam' },
    { label: '👩 Nữ', value: 1, show: 'Nữ', display: '👩 Nữ' },
    { label: '🤖 Khác', value: 3, show: 'Khác', display: '🤖 Khác' },
  ],
  yourGender: 'Giới tính của bạn',
  yourAge: 'Tuổi của bạn',
  genderIntro:
    'Nội dung đề xuất cho trẻ vị thành niên và hoạt động của trẻ vị thành niên sẽ bị giới hạn nghiêm ngặt; mọi nội dung NSFW hoặc không phù hợp khác đều bị cấm.',
  buttonContinue: 'Tiếp tục',
  buttonStart: 'Bắt đầu ngay',
  buttonSetting: 'Mở cài đặt',
  buttonSkip: 'Bỏ qua',
  charaterLove: 'Bạn quan tâm đến những kiểu nhân vật nào trên Kivotalk?',
  label1: 'Nhận thông báo',
  label2: 'Hãy bật lời nhắc trong cài đặt để không bỏ lỡ tin nhắn từ các bot',
  label3: 'Khám phá hơn ',
  label4: 'nhân vật có thể ',
  label5: 'khiến bạn thích thú',
  label10: 'Chọn 1-4 kiểu.',
  toastError: 'Vui lòng chọn giới tính của bạn',
  toastErrorInterestGender: 'Vui lòng chọn giới tính bạn quan tâm',
  toastErrorInterestCharacter: 'Vui lòng chọn kiểu nhân vật bạn thích',
  likes: 'Bạn thích nội dung về nhân vật nào hơn?',
  likesDescription:
    'Bạn có thể chọn nhiều mục. Chúng tôi sẽ đề xuất trên trang chủ những nhân vật thuộc giới tính bạn quan tâm.',
} satisfies Namespace<'boarding'>;
