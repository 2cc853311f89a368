/*
 * Vietnamese texts for a Valentine event in which characters give interviews. They cover choosing
 * a character, reading the interview and the time after the event, when unlocked interviews stay
 * readable but new ones can't be opened.
 */
import type { Namespace } from '../texts';

/**
 * The event period is written into the rules, not passed in. The lines of `content` start at the
 * margin because the template literal keeps every space and line break.
 */
export default {
  rules: {
    title: 'Sự kiện đặc biệt mùa Valentine',
    content: `Nhân vật bạn yêu thích sẽ nói gì trong buổi phỏng vấn Valentine với mười câu hỏi được trả lời từ tận đáy lòng?

1. Trong thời gian sự kiện (13.02 – 25.02), mỗi người dùng được xem miễn phí bài phỏng vấn của một nhân vật.
2. Bài phỏng vấn đã xem sẽ được lưu lại. Hãy chọn lại nhân vật đó để xem lần nữa.
3. Sau khi sự kiện kết thúc, bạn không thể mở khóa bài phỏng vấn mới nhưng vẫn xem được những bài đã mở khóa.`,
    button: 'Đã hiểu',
  },
  pageTitle: 'Phỏng vấn đường phố Valentine',
  interviewee: 'Khách mời',
  view: 'Xem',
  activityActive: 'Hãy trò chuyện với ít nhất 1 nhân vật để xem bài phỏng vấn của họ.',
  activityEnd: 'Sự kiện đã kết thúc. Hãy đón chờ sự kiện tiếp theo!',
  interviewTime: 'Thời gian phỏng vấn:',
  interviewLocation: 'Địa điểm phỏng vấn:',
  interviewInterviewee: 'Khách mời:',
  selectCharacter: 'Chọn nhân vật',
  confirmBtn: 'Xác nhận',
  afterword: 'Lời kết',
} satisfies Namespace<'activityFestival'>;
