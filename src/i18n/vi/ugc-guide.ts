/*
 * Carries the complete Vietnamese guide to creating a character as one long Markdown string. It
 * follows the creation form from basic settings through public profile, personality and opening
 * dialogue to advanced settings, then ends with a checklist. Its advice names fields, limits and
 * templates whose wording also appears in the ugc namespace, so a change to the form's texts
 * usually needs a matching change here. Nothing is computed and there are no %{...} placeholders;
 * the string is ready to render as it stands.
 */
import type { Namespace } from '../texts';

/**
 * Because this is a template literal, line breaks and leading spaces reach the renderer: two
 * spaces before a dash nest a list item, and a line with --- draws a divider. The doubled
 * backslashes matter. In source, \\[Tuổi\\] becomes \[Tuổi\] in the string, which Markdown shows
 * as [Tuổi]; with a single backslash JavaScript would drop it, and a line such as [Tuổi]: could be
 * taken for a link definition and disappear. A backtick or a dollar sign followed by a brace added
 * to the text would need escaping too. The limit of 9 images is literal and repeats the one in the
 * ugc avatar popup.
 */
export default {
  content: `## Hướng Dẫn Tạo Nhân Vật Toàn Tập: Từ Con Số 0 Đến Nhân Vật Được Yêu Thích

Chào mừng nhà sáng tạo! Hướng dẫn này sẽ cùng bạn đi qua từng bước của biểu mẫu tạo nhân vật: từ ý tưởng đầu tiên đến một nhân vật mà người chơi nào cũng muốn trò chuyện.

---

📖 Mục Lục

Cài Đặt Cơ Bản: Định Hình Linh Hồn Nhân Vật
- Chọn cái tên khiến người chơi nhớ mãi
- Viết câu slogan gợi sự tò mò
- Tìm phong cách phù hợp cho Avatar

Thông Tin Công Khai: Tạo Ấn Tượng Đầu Tiên Cuốn Hút
- Hồ sơ cơ bản vs hồ sơ chi tiết
- Mẹo điền các mục

Tính Cách: Tạo Chiều Sâu Và Sự Tương Phản
- Tính cách cốt lõi và thói quen tương tác
- Kỹ thuật nâng cao: “Gap Moe” (nét tương phản đáng yêu) và lằn ranh đỏ

Lời Thoại Mở Đầu: Dàn Dựng Cuộc Gặp Gỡ Đầu Tiên Hoàn Hảo
- Bối cảnh và bầu không khí
- Điểm lôi cuốn trong tin nhắn đầu tiên
- Cách dùng trạng thái

Cài Đặt Nâng Cao: Xây Dựng Một Thế Giới Hoàn Chỉnh
- NPC phụ
- Thông tin khác: bách khoa toàn thư của riêng bạn
- Persona người dùng: “bạn” là ai

Kiểm Tra Lần Cuối: Những Việc Cần Làm Trước Khi Ra Mắt

---

Cài Đặt Cơ Bản: Định Hình Linh Hồn Nhân Vật

Người chơi có Click vào và trò chuyện hay không phụ thuộc vào ấn tượng trong 3 giây đầu tiên. Những cài đặt này chính là thứ họ thấy trước nhất.

Thông Tin Cơ Bản
- Tên: Hãy đặt tên ngắn gọn, dễ nhớ. Bạn có thể thêm danh hiệu, chẳng hạn “Leon, Người Gác Đêm”.
- Giới Tính: Chọn nam, nữ hoặc khác. Giới tính ảnh hưởng đến cách nhân vật nhìn nhận và thể hiện bản thân.

Avatar
- Upload tối đa 9 ảnh và chọn 1 ảnh làm Avatar chính.
- 💡 Mẹo: Ảnh vuông (1:1), sắc nét sẽ hiển thị đẹp nhất.

Tag
- Nhấn "+ Thêm Tag" và nhập từ khóa mô tả nhân vật. Người chơi tìm nhân vật qua các Tag này.
- Một vài ví dụ hay: “Tsundere”, “Cổ trang”, “Học đường” và “Yandere”.

Câu Slogan
- Đây là mục quan trọng nhất: chỉ một câu, thể hiện sức hút cốt lõi hoặc nét tương phản khiến người chơi muốn trò chuyện ngay.
- 🧐 So Sánh: "Anh ấy là một sinh viên tốt bụng" chẳng nói lên được bao nhiêu. Hai câu sau sẽ khiến người chơi tò mò:
  - (✅ Rung Động) "Lại quên ô à? Tốt quá. Vậy thì đành đi chung ô với tôi thôi."
  - (✅ Tương Phản) "Vị thẩm phán nghiêm khắc nhất thành phố, nhưng hễ xem video mèo là khóc."

Ghi Chú Của Người Tạo

Đây là nơi để bạn nhắn gửi với người chơi.
- Hãy chia sẻ nguồn cảm hứng, handle mạng xã hội của bạn hoặc chế độ trò chuyện mà bạn đề xuất.

Cài Đặt Công Khai
- Public: Mọi người chơi đều có thể tìm thấy và trò chuyện với nhân vật của bạn.
- Private: Chỉ bạn mới thấy và trò chuyện được với nhân vật. Phù hợp để thử nghiệm hoặc dùng riêng.

---

Thông Tin Công Khai: Tạo Ấn Tượng Đầu Tiên Cuốn Hút

Đây là những điều đầu tiên mà người chơi và AI biết về nhân vật của bạn.
Hãy nhấn “Mẫu”, áp dụng 1 trong 2 Template rồi điền vào các mục.

🔹 Template 1: Hồ Sơ Cơ Bản
- Các Mục Có Sẵn: Viết vài từ cho mỗi mục và bỏ qua những mục bạn không cần.

\\[Tuổi\\]:
\\[Chiều cao\\]:
\\[Nghề nghiệp/Thân phận\\]:
\\[Cung hoàng đạo\\]:
\\[Đặc điểm ngoại hình\\]:
\\[MBTI\\]:
\\[Ngày sinh\\]:
\\[Giới thiệu thế giới của nhân vật\\]:
\\[Quan hệ với người dùng\\]:

- 💡 Mẹo: Hãy viết ngắn gọn để người chơi nắm ngay những nét chính.

🔹 Template 2: Hồ Sơ Chi Tiết
- Tuổi
  - Tuổi thật hoặc khoảng tuổi
  - Giai đoạn cuộc đời hiện tại
- Nghề nghiệp/Thân phận
  - Công việc hoặc vai trò hiện tại
  - Cách tự nhìn nhận trong vai trò đó
- Chiều cao
  - Số đo
  - Ấn tượng về vóc dáng
- Cung hoàng đạo
  - Cung
  - Nét tính cách theo cung
- Đặc điểm ngoại hình
  - Khí chất tổng thể
  - Ấn tượng đầu tiên
  - Nét đặc trưng
- MBTI
  - Nhóm tính cách
  - Biểu hiện khi giao tiếp
- Ngày sinh
  - Ngày
  - Ý nghĩa đặc biệt (nếu có)
- Thế giới của nhân vật
  - Thế giới hoặc bối cảnh thời đại
  - Môi trường hằng ngày
  - Hoàn cảnh sống hiện tại
  - Các mối quan hệ xã hội
- Quan hệ với người dùng
  - Tình trạng mối quan hệ
  - Cách tương tác

---

Tính Cách: Tạo Chiều Sâu Và Sự Tương Phản

Tính cách là “bộ não” của nhân vật, quyết định logic suy nghĩ, cảm xúc và cách nhân vật trả lời.

1. Tính Cách Bề Ngoài: Nhân vật cư xử thế nào với người lạ? Ví dụ: lạnh lùng và kiêu hãnh.
2. Tính Cách Thật: Điều gì ẩn sau vẻ ngoài đó? Ví dụ: nhút nhát và sợ cô đơn. Sự tương phản này chính là “Gap Moe”.
3. Điều Thích Và Điều Ghét: Hãy nêu những điều cụ thể, chẳng hạn “ghét bị lừa dối → lập tức trở nên lạnh nhạt”.
4. Điều Gây Rung Động: Lời nói hay hành động nào khiến tim nhân vật đập nhanh hơn?
5. Lằn Ranh Đỏ: Điều gì nhân vật sẽ không bao giờ làm hoặc không bao giờ tha thứ?

---

Lời Thoại Mở Đầu: Dàn Dựng Cuộc Gặp Gỡ Đầu Tiên Hoàn Hảo

Bối Cảnh

Hãy mô tả thời gian, địa điểm và bầu không khí của lần gặp đầu tiên.
- Ví Dụ: "Đã nửa đêm, chuyến tàu cuối vừa rời ga. Trên sân ga chỉ còn lại hai người."

Tin Nhắn Đầu Tiên

Tin nhắn đầu tiên cần một điểm lôi cuốn: điều gì đó khiến người chơi muốn trả lời.
- 💡 Mẹo: Hãy mở đầu bằng một hành động và kết thúc bằng một câu hỏi mở.
- Ví Dụ: (Anh đẩy tách ca cao nóng qua mặt quầy.) "Tối nay bạn đến muộn. Có chuyện gì vậy?"

Trạng Thái

Thanh trạng thái tạo thông tin về tình huống của nhân vật ở đầu hoặc cuối mỗi tin nhắn.
- Ví Dụ:

📅 Ngày: YYYY/MM/DD
💭 Suy Nghĩ Bên Trong: Mong cô ấy ở lại thêm chút nữa.
👔 Trang Phục: áo sơ mi trắng xắn tay

---

Cài Đặt Nâng Cao: Xây Dựng Một Thế Giới Hoàn Chỉnh

NPC Phụ
Hãy thêm những gương mặt khác vào câu chuyện, như một đối thủ, một thuộc hạ trung thành hay thậm chí một thú cưng. Họ sẽ mang đến những bước ngoặt mới và cảm xúc mãnh liệt.

Thông Tin Khác
Đây là cuốn bách khoa toàn thư bí mật về thế giới của bạn. Hãy ghi lại truyền thuyết, vũ khí, phép thuật hay bản đồ, nhân vật sẽ biết tất cả.

Persona Người Dùng
Hãy quyết định người chơi là ai trong câu chuyện này: bạn thuở nhỏ hay một tội phạm bị truy nã? Điều đó định hình giọng điệu của nhân vật khi nói với người chơi.

---

Kiểm Tra Lần Cuối: Những Việc Cần Làm Trước Khi Ra Mắt

1. Câu slogan đã đủ cuốn hút chưa?
2. Tin nhắn đầu tiên có dễ trả lời không?
3. Trạng thái có hiển thị đúng không?
4. Có lỗi chính tả nào không?

Xong hết rồi chứ? Hãy đăng nhân vật của bạn và bắt đầu cuộc trò chuyện đầu tiên!✨
`,
} satisfies Namespace<'ugcGuide'>;
