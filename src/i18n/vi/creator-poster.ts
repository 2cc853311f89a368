/*
 * Vietnamese wording for the weekly creator report: six metrics, the popups that explain them, and
 * short labels for the charts. Each metric entry carries a translated label and description plus a
 * key that repeats its property name, so an entry still identifies itself when passed on alone.
 * The popups describe the calculations in words; nothing is computed here.
 */
import type { Namespace } from '../texts';

/**
 * Growth is described as 2 × (new − old) ÷ (|new| + |old|). Going from 10 to 30 gives 2 × 20 ÷ 40
 * = 1, or 100%, and growth from 0 to any positive number gives 2, or 200%, which is the ceiling.
 * The count display rule shows 87 exactly, 250 as "99+" and 1000 as "999+". Read the two rankings
 * in opposite directions: a smaller "Top %" is better, while a larger %{rate} in overRate is
 * better. These texts must change together with the calculations they explain.
 */
export default {
  chats: { label: 'Trò chuyện', key: 'chats', desc: 'Số lượt trò chuyện mới của nhân vật' },
  chars: { label: 'Nhân vật', key: 'chars', desc: 'Số nhân vật mới được tạo' },
  views: { label: 'Lượt xem', key: 'views', desc: 'Số lượt hiển thị mới của nhân vật trên các trang' },
  users: {
    label: 'Người dùng',
    key: 'users',
    desc: 'Số người dùng mới bắt đầu trò chuyện với các nhân vật của bạn',
  },
  follower: { label: 'Người theo dõi', key: 'follower', desc: 'Số người theo dõi mới' },
  favorites: { label: 'Yêu thích', key: 'favorites', desc: 'Số lượt yêu thích mới nhận được' },
  overviewPopup: {
    title: 'Tổng quan',
    content1:
      'Trang này cho biết mức tăng trưởng và thứ hạng toàn cầu của bạn ở sáu chỉ số cốt lõi trong tuần qua.',
    label1: 'Định nghĩa chỉ số',
    content2: `1. Người theo dõi: số người theo dõi mới của bạn.
2. Trò chuyện: số tin nhắn mới trong các cuộc trò chuyện với nhân vật của bạn.
3. Nhân vật: số nhân vật mới bạn đã tạo.
4. Lượt xem: số lần nhân vật của bạn được hiển thị trên tất cả các trang.
5. Người dùng: số người dùng mới bắt đầu trò chuyện với nhân vật của bạn. Mỗi người chỉ được tính một lần.
6. Yêu thích: số lần nhân vật của bạn được thêm vào yêu thích.`,
    label2: 'Biểu đồ radar',
    content3: 'Biểu đồ được chia thành bốn mức từ trong ra ngoài: 0%, 50%, 75% và 99%.\n',
    content4: `1. Vùng màu hồng nhạt là mức trung bình của tất cả người dùng.
2. Các chấm tròn màu hồng đậm là vị trí của bạn. Càng xa tâm càng tốt.`,
    label3: 'Cách tính tỷ lệ tăng trưởng',
    content5: `Tỷ lệ phần trăm bên dưới thể hiện mức tăng trưởng so với tuần trước:
        2 × (Số mới tuần này − Số mới tuần trước) ÷ (|Số mới tuần này| + |Số mới tuần trước|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 nhân vật',
    content1:
      'Phần này hiển thị ba nhân vật của bạn có tổng lượt trò chuyện và yêu thích cao nhất, cùng mức tăng trưởng gần đây của họ.',
    label1: 'Quy tắc xếp hạng',
    content2: `1. Thứ hạng dựa trên tổng lượt trò chuyện và tổng lượt yêu thích.
2. Mũi tên cạnh mỗi con số cho biết mức tăng hoặc giảm trong kỳ này.`,
    label2: 'Logic hiển thị số liệu',
    content3: `1. Dưới 100: hiển thị con số chính xác.
2. 100 – 999: hiển thị "99+".
3. Từ 1000 trở lên: hiển thị "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Nhân vật thịnh hành',
    content1: 'Phần này hiển thị nhân vật mới xuất sắc nhất của bạn.',
    label1: 'Điều kiện',
    content2: 'Nhân vật công khai có thành tích tốt nhất mà bạn tạo trong kỳ này.',
    label2: 'Cơ sở xếp hạng',
    content3: 'Chủ yếu dựa trên số lượt trò chuyện mới.',
    label3: 'Thông tin hiển thị',
    content4: `1. Trò chuyện: số lượt trò chuyện mới trong kỳ này.
2. Top %: vị trí của nhân vật trong số tất cả nhân vật công khai mới. Tỷ lệ càng nhỏ càng tốt.`,
  },
  weeklyReport: 'Báo cáo tuần',
  overview: 'Tổng quan',
  average: 'Trung bình',
  yourData: 'Số liệu của bạn',
  overRate: 'Vượt %{rate} người dùng',
  top3Characters: 'Top %{rankNum} nhân vật',
  trendingCharacters: 'Nhân vật thịnh hành',
  notrending: 'Tuần này chưa có nhân vật thịnh hành.\nHãy tiếp tục sáng tạo!',
} satisfies Namespace<'creatorPoster'>;
