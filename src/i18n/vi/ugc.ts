/*
 * Supplies the Vietnamese text for the character creation and editing form, section by section:
 * basic settings, public profile, opening dialogue, advanced settings and personality. Beside
 * captions and hints it holds fill-in templates, meant as starting text for the long fields, and
 * the messages for validation, saving, drafts and publishing. Data flows one way, from this object
 * to whoever reads the namespace. Key styles are mixed (creator_note, privacySetting), and each
 * key must keep its exact spelling to satisfy Namespace<'ugc'>.
 */
import type { Namespace } from '../texts';

/**
 * In each templates entry label1 is the name, label2 the description and value the text to fill
 * in. The values sit flush left because indentation inside a template literal would end up in the
 * user's field. privacySetting values 'public' and 'private' have the same names as the two
 * publicSetting explanations. Button numbers carry no fixed meaning: remainToast.button1 discards
 * and button2 saves, while button3 updates and button4 creates. Placeholder names differ between
 * similar messages: errorToastLength needs field and length, fieldLengthLimit needs propname and
 * length. With field 'Tên' and length 20, errorToastLength reads 'Tên không được vượt quá 20 ký
 * tự'.
 */
export default {
  pageEditTitle: { label: 'Cập nhật nhân vật' },
  pageCreateTitle: { label: 'Tạo nhân vật' },
  basicSettings: {
    label: 'Cài đặt cơ bản',
    name: { label: 'Tên', placeholder: 'Nhập tên nhân vật' },
    avatar: {
      label: 'Ảnh đại diện',
      popup_title: 'Ảnh đại diện',
      popup_content: `
Chọn tối đa 9 ảnh làm avatar; có thể đặt một ảnh làm ảnh hiển thị chính.
Vui lòng tải lên theo thứ tự
Nên dùng tỷ lệ 1:1
Vui lòng đảm bảo ảnh tải lên không vi phạm bản quyền.`,
    },
    gender: { label: 'Giới tính' },
    tag: { label: 'Thẻ', placeholder: '+ Thêm thẻ' },
    introduction: {
      label: 'Câu slogan',
      placeholder:
        'Hãy viết một câu đặc trưng, lột tả cốt cách của nhân vật hoặc một khoảnh khắc khiến tim rung động.',
    },
    creator_note: {
      label: 'Ghi chú của người tạo',
      placeholder:
        'Hãy cho người dùng biết nguồn cảm hứng của bạn, hoặc mô hình AI nào hợp với nhân vật này nhất.',
    },
    privacySetting: {
      label: 'Cài đặt quyền riêng tư',
      tabs: [
        { label: 'Công khai', value: 'public' },
        { label: 'Riêng tư', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Cài đặt công khai',
      content: `Nhân vật công khai có thể được chọn để đề xuất và nhận phần thưởng 200 tin nhắn.
Nếu cần xóa hoặc sửa nhân vật được đề xuất, vui lòng liên hệ Kivotalk qua email.`,
    },
  },
  public_info: {
    label: 'Thông tin công khai',
    placeholder: 'Hãy viết lời giới thiệu thật cuốn hút để mọi người biết nhân vật này là ai.',
    templates: [
      {
        label1: 'Hồ sơ cơ bản',
        label2: 'Dùng thông tin và thẻ ngắn gọn để người chơi nắm ngay những nét chính của nhân vật.',
        value: `[Chiều cao]:
[Nghề nghiệp/Thân phận]:
[Cung hoàng đạo]:
[Đặc điểm ngoại hình]:
[MBTI]:
[Ngày sinh]:
[Giới thiệu thế giới của nhân vật]:
[Quan hệ với người dùng]:`,
      },
      {
        label1: 'Hồ sơ chi tiết',
        label2: 'Từ thông tin cơ bản đến các mối quan hệ, khắc họa trọn vẹn tâm hồn đa chiều của nhân vật.',
        value: `[Tuổi]:
-Tuổi thật hoặc khoảng tuổi:
-Giai đoạn cuộc đời hiện tại:

[Nghề nghiệp/Thân phận]:
-Công việc hoặc vai trò hiện tại:
-Cách tự nhìn nhận trong vai trò đó:

[Chiều cao]:
-Số đo:
-Ấn tượng về vóc dáng:

[Cung hoàng đạo]:
-Cung:
-Nét tính cách theo cung:

[Đặc điểm ngoại hình]:
-Khí chất tổng thể:
-Ấn tượng đầu tiên:
-Nét đặc trưng:

[MBTI]:
-Nhóm tính cách:
-Biểu hiện khi giao tiếp:

[Ngày sinh]:
-Ngày:
-Ý nghĩa đặc biệt (nếu có):

[Thế giới của nhân vật]:
-Thế giới hoặc bối cảnh thời đại:
-Môi trường hằng ngày:
-Hoàn cảnh sống hiện tại:
-Các mối quan hệ xã hội:

[Quan hệ với người dùng]:
-Tình trạng mối quan hệ:
-Cách tương tác:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Lời thoại mở đầu',
    backstory: {
      label: 'Bối cảnh',
      placeholder:
        'Hãy mô tả bối cảnh hoặc câu chuyện hiện tại để tạo không khí cho cuộc trò chuyện. Nêu thời gian, địa điểm và cảm xúc khiến lần gặp đầu tiên trở nên ấn tượng hoặc kịch tính.',
    },
    first_message: {
      label: 'Tin nhắn đầu tiên',
      placeholder: 'Hãy nhập vai và nói câu đầu tiên, thể hiện giọng điệu riêng của nhân vật.',
    },
    status_bar: {
      label: 'Trạng thái',
      placeholder: `Liệt kê những gì sẽ hiển thị kèm mỗi tin nhắn, ví dụ:

Ngày: YYYY/MM/DD
Suy nghĩ bên trong: điều nhân vật đang nghĩ
Trang phục: bộ đồ nhân vật đang mặc`,
      label1: 'Trước tin nhắn',
      label2: 'Sau tin nhắn',
      popup_title: 'Trạng thái',
      popup_content: `Thanh trạng thái cho phép AI tự tạo thông tin về tình huống ở đầu hoặc cuối mỗi tin nhắn, giúp câu chuyện liền mạch hơn.
Bạn có thể yêu cầu AI theo dõi thời gian trong truyện, bí mật nội tâm của nhân vật hoặc những lần thay trang phục.
Vui lòng dùng "định dạng câu lệnh" thay vì đoạn văn và nêu rõ chủ thể (ví dụ: Nhân vật, Người dùng) để có kết quả ổn định.`,
    },
  },
  advanced_settings: {
    label: 'Cài đặt nâng cao',
    npc_label2: 'NPC phụ',
    npc_btn: 'NPC mới',
    npc_label3: 'Nhập tên NPC',
    npc_label4: 'Mô tả đặc điểm của NPC và mối quan hệ với nhân vật chính.',
    npc_name: 'Tên NPC',
    npc_content: 'Nội dung NPC',
    npc_popup_title: 'NPC phụ',
    npc_popup_content:
      'NPC là những nhân vật phụ quan trọng. Họ có thể là bạn thân, đối thủ, người hầu trung thành hay người dẫn đường bí ẩn. Khắc họa rõ đặc điểm của họ sẽ tạo nên những tương tác sống động giữa nhiều nhân vật và những xung đột giàu cảm xúc.',
    other_info_label: 'Thông tin khác',
    other_info_btn: 'Thông tin mới',
    info_label: 'Thông tin',
    other_info_label2: 'Tên danh mục bạn muốn thêm',
    other_info_label3: 'Nhập thông tin chi tiết tại đây.',
    other_info_name: 'Tên thông tin khác',
    other_info_content: 'Nội dung thông tin khác',
    user_persona_label: 'Nhân dạng người dùng',
    user_persona_placeholder: 'Hãy mô tả chi tiết mục này để câu chuyện có thêm chiều sâu.',
    user_persona_popup_title: 'Nhân dạng người dùng',
    user_persona_popup_content:
      'Mục này xác định người dùng là ai trong mắt nhân vật. Sau khi thiết lập, nhân vật sẽ tương tác theo đó. Hãy nhập các từ khóa về mối quan hệ, ngoại hình hoặc tính cách của bạn tại đây.',
    speaking_style_label: 'Cách nói chuyện',
    speaking_style_placeholder:
      'Hãy mô tả cách nhân vật nói chuyện. Ví dụ: kiệm lời và lạnh lùng ở nơi đông người, nhưng dịu dàng và tinh nghịch khi ở riêng với người dùng.',
    life_experience_label: 'Trải nghiệm sống',
    life_experience_placeholder:
      'Hãy kể những biến cố lớn trong quá khứ đã định hình thế giới quan của nhân vật.',
  },
  personality: {
    label: 'Tính cách',
    placeholder: `Hãy mô tả cách nhân vật suy nghĩ, cảm nhận và đối xử với người khác.
Tính cách chính là linh hồn của nhân vật!`,
    templates: [
      {
        label1: 'Tính cách đơn giản',
        label2: 'Tập trung vào nét tính cách cốt lõi và liệt kê những điều nhân vật đặc biệt thích, ghét.',
        value: `[Từ khóa tính cách cốt lõi]:

[Đặc điểm tương tác cảm xúc]:

[Điều thích]:

[Điều ghét]:

[Nét tương phản cuốn hút]:

[Thói quen thầm kín]:

[Điều gây rung động]:`,
      },
      {
        label1: 'Tính cách chi tiết',
        label2: 'Từ tương tác cảm xúc đến thói quen riêng tư, tạo nên một nhân vật đầy sức hút.',
        value: `[Tính cách cốt lõi]:
-Tính cách bề ngoài:
-Tính cách sâu bên trong:
-Xu hướng hành vi:

[Đặc điểm tương tác cảm xúc]:
-Cách bộc lộ cảm xúc:
-Nhu cầu tình cảm:
-Tốc độ trở nên thân thiết:

[Điều thích]:
-Hành vi:
-Sự vật:
-Tình huống:

[Điều ghét]:
-Hành vi:
-Sự vật:
-Tình huống:

[Nét tương phản cuốn hút]:
-Ấn tượng bên ngoài:
-Con người thật:
-Nguồn gốc sự tương phản:

[Thói quen thầm kín]:
-Thói quen riêng tư:
-Điều chỉ bộc lộ khi đã thân:

[Điều gây rung động]:
-Hành vi:
-Lời nói:
-Tình huống:`,
      },
    ],
  },
  button: { gotIt: 'Đã hiểu' },
  subTitle: { firstMessage: 'Tin nhắn đầu tiên', publicInfo: 'Thông tin công khai' },
  toast: {
    notEmpty: 'Vui lòng điền đầy đủ các mục bắt buộc.',
    avatarUploading: 'Đang tải avatar lên, vui lòng đợi...',
  },
  publicSetting: {
    public: `Khi nhân vật được công khai, mọi người đều có thể nhìn thấy và trò chuyện cùng.
Sau khi bạn xóa nhân vật, người dùng đã từng trò chuyện vẫn có thể xem lịch sử trò chuyện.`,
    private: 'Hãy công khai nhân vật của bạn, nếu được chọn để đề xuất, bạn sẽ nhận 200 trái tim.',
  },
  remainToast: {
    title: 'Bạn có muốn lưu thay đổi không?',
    content: 'Bạn có thay đổi chưa lưu. Bạn có chắc muốn rời đi không?',
    button1: 'Không lưu',
    button2: 'Lưu',
  },
  draftConfirm: { title: 'Lưu vào bản nháp?', yes: 'Có', no: 'Không' },
  updateToast: {
    title: 'Cập nhật nhân vật',
    label1: 'Mọi cập nhật cho nhân vật công khai sẽ có hiệu lực ngay với tất cả người dùng.',
    label2:
      'Nếu đây là nhân vật được đề xuất, các thay đổi của bạn sẽ chờ xét duyệt và chỉ hiển thị với người dùng sau khi được duyệt.',
    button1: 'Đã hiểu',
  },
  template: 'Mẫu',
  button3: 'Cập nhật',
  button4: 'Tạo',
  postFailed: 'Dịch vụ gặp sự cố. Vui lòng thử lại sau.',
  draftSaveSuccess: 'Đã lưu các chỉnh sửa của bạn.',
  deleteFirstMessageToast: 'Bạn không thể xóa tin nhắn đầu tiên.',
  fieldLengthLimit: ' %{propname} không được vượt quá %{length} ký tự',
  errorToast: '%{field} không được để trống',
  errorToastLength: '%{field} không được vượt quá %{length} ký tự',
  applyBtn: 'Áp dụng',
} satisfies Namespace<'ugc'>;
