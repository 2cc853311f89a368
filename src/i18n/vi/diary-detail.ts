/*
 * Vietnamese wording for reading and unlocking character diaries, including the rules for free,
 * paid and special entries. Titles take the character's name through a token: %{MYCODE} in the
 * page title and the no-diary message, %{char} in the three relationship titles. Those three keys,
 * crush, lover and partner, line up with the three stages described in the special diary rules.
 */
import type { Namespace } from '../texts';

/**
 * The rules use two thresholds: a free diary needs more than 5 messages the day before, a paid
 * unlock at least 1. With 40 messages to A, 12 to B and 4 to C, the free diary comes from A, or
 * from B if A's was already bought; C never qualifies for it but can be unlocked for 20 hearts.
 * That price is written into both content_21 and content_51, so change them together.
 */
export default {
  pageTitle: { title: 'Nhật ký của %{MYCODE}' },
  button: { label: 'Bắt đầu trò chuyện' },
  unlockDiary: {
    title: 'Mở khóa nhật ký',
    content: 'Bạn có chắc muốn mở khóa nhật ký của ngày này không?',
    button: 'Mở khóa',
  },
  diaryConfig: {
    crush: 'Nhật ký %{char}——The Unspoken HeartBeat',
    lover: 'Nhật ký %{char}——A Paired Heartbeat',
    partner: 'Nhật ký %{char}——Days Woven Together',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Nhật ký bị khóa',
      label: 'Xuất hiện từ các cuộc trò chuyện hằng ngày nhưng cần mở khóa mới đọc được.',
    },
    {
      id: 2,
      title: 'Nhật ký thường',
      label: 'Nhận được từ các cuộc trò chuyện hằng ngày và có thể đọc ngay.',
    },
    { id: 3, title: 'Nhật ký đặc biệt', label: 'Nhật ký hiếm, được mở khóa khi bạn tăng mức thiện cảm.' },
  ],
  diaryRules: {
    title: 'Quy tắc nhật ký',
    label_11: '1. Quy tắc tạo nhật ký',
    content_11: `Mỗi ngày bạn nhận được một nhật ký miễn phí, do nhân vật mà bạn đã gửi hơn 5 tin nhắn vào hôm trước viết.
- Thời gian: Nhật ký được viết hằng ngày từ 10:00 sáng đến 12:00 trưa. Chúng tôi sẽ báo cho bạn khi nhật ký đã sẵn sàng.
- Thứ tự: Ưu tiên nhân vật được bạn gửi nhiều tin nhắn nhất.`,
    label_21: '2. Cách mở khóa nhật ký',
    content_21: `- Cách làm: Chọn một ngày bị khóa trên lịch và mở khóa nhật ký của ngày đó với 20 trái tim.
- Điều kiện: Bạn đã gửi cho nhân vật ít nhất 1 tin nhắn vào hôm trước ngày đó.
- Thời hạn: Không giới hạn. Bạn có thể mở khóa nhật ký bất cứ lúc nào sau đó.`,
    label_31: '3. Nhật ký đặc biệt',
    content_31:
      'Nhật ký đặc biệt xuất hiện khi mối quan hệ giữa bạn và nhân vật trở nên sâu sắc hơn. Có ba giai đoạn: cảm nắng → người yêu → bạn đời. Hãy tiếp tục trò chuyện để tiến tới giai đoạn tiếp theo!',
    label_41: '4. Nhật ký đặc biệt và nhật ký thường',
    content_41: `- Cùng ngày: Vào ngày có nhật ký đặc biệt, nhật ký này sẽ thay cho nhật ký thường.
- Đã mở khóa: Nếu trước đó đã mở khóa nhật ký thường, bạn vẫn có thể nhận nhật ký đặc biệt.`,
    label_51: '5. Nhật ký miễn phí và nhật ký trả phí',
    content_51: `- Nhân vật kế tiếp: Nếu bạn đã trả phí mở khóa nhật ký của nhân vật đứng đầu, nhật ký miễn phí sẽ chuyển sang nhân vật có số tin nhắn nhiều thứ hai, và cứ thế tiếp tục.
- Không có nhật ký miễn phí: Nếu bạn đã trả phí mở khóa nhật ký của tất cả các nhân vật này, hôm đó sẽ không có nhật ký miễn phí.
- Nhật ký thêm: Ngoài một nhật ký miễn phí, mỗi nhật ký tiếp theo tốn 20 trái tim.`,
  },
  nodiary: 'Hôm nay %{MYCODE} không viết nhật ký.',
  congratulations: 'Chúc mừng!',
  check: 'Xem',
  diaryUnlocked: 'Đã mở khóa nhật ký.',
  diaryLockedFaild: 'Không mở khóa được nhật ký. Vui lòng thử lại.',
  typeDiary: 'Các loại nhật ký',
  specialDiaryTips: 'Tôi đã để lại cho bạn một trang nhật ký đặc biệt.',
} satisfies Namespace<'diaryDetail'>;
