/*
 * Holds the Vietnamese text of the report form together with its two choice lists: what is being
 * reported (surfaces) and what is wrong with it (problems).
 */
import type { Namespace } from '../texts';

/**
 * Each choice pairs a translated label with an English value, so 'Khác' is shown while 'Others'
 * identifies the choice. Translate labels only; changing a value changes what the selection means
 * to code that reads it.
 */
export default {
  pageTitle: { label: 'Báo cáo' },
  submitButton: { label: 'Gửi' },
  content: { placeholder: 'Nhập thêm chi tiết cho báo cáo của bạn' },
  surfaceLabel: 'Chọn phần cần báo cáo',
  problemLabel: 'Chọn vấn đề cần báo cáo',
  problems: [
    { label: 'Nội dung tình dục', value: 'Sexual content' },
    { label: 'Tự tử hoặc tự làm hại bản thân', value: 'Suicide or self-harm' },
    { label: 'An toàn trẻ em', value: 'Child safety' },
    { label: 'Ngôn từ thù ghét và phân biệt đối xử', value: 'Hate speech and discrimination' },
    { label: 'Vấn đề khác', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Hình ảnh', value: 'Image' },
    { label: 'Tên/Tagline', value: 'Name/Tagline' },
    { label: 'Lời chào', value: 'Greeting' },
    { label: 'Tin nhắn', value: 'Messages' },
    { label: 'Khác', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
