/*
 * Vietnamese wording for the app's shared dialogs, from rating prompts and plan upgrades to
 * account deletion, age checks and code entry. Each top-level key groups the strings of one
 * dialog, with numbered labels and buttons telling its parts apart. Several numbered labels are
 * pieces of a single sentence, so they have to be translated and displayed in order. The
 * destructive dialogs spell out what is lost before the button that confirms it.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Bạn thích Kivotalk chứ?',
    subTitle: 'Ý kiến của bạn rất quan trọng với chúng tôi!',
    giveFeedback: 'Góp ý',
    rate5Stars: 'Đánh giá 5 sao',
  },
  picker: { button1: 'Hủy', button2: 'Xác nhận' },
  newVersion: { button1: 'Cập nhật ngay', button2: 'Để sau' },
  chatBrank: {
    title: 'Bạn muốn bắt đầu cuộc trò chuyện mới?',
    label1: 'Lịch sử của mỗi nhân vật chỉ lưu tối đa 3 mục. Để mở khóa thêm, hãy nâng cấp lên',
    label2: 'gói Kivotalk Pro và Ultra',
    label3: '. Nhấn nút bên dưới để xem các gói đăng ký.',
    button1: 'Không, cảm ơn',
    button2: 'Nâng cấp gói',
    label4: 'Lịch sử của mỗi nhân vật chỉ lưu tối đa 3 cuộc trò chuyện.',
    button3: 'Đã hiểu',
  },
  chatContext: {
    title: 'Dành cho người dùng Pro và Ultra',
    label1: 'Chỉ người dùng\u00a0',
    label2: 'gói Kivotalk Pro và Ultra',
    label3: ' mới sử dụng được các tính năng này. Bạn có thể nhấn nút bên dưới để xem gói đăng ký của mình.',
    button1: 'Không, cảm ơn',
    button2: 'Nâng cấp gói',
  },
  chatHistoryDelete: {
    title: 'Xóa lịch sử trò chuyện',
    label1:
      'Sau khi xóa, ký ức, độ thân thiết và lịch sử sẽ bị xóa hết, nhân vật của bạn sẽ trở về mặc định. Bạn có chắc muốn xóa lịch sử này không?',
    button1: 'Không',
    button2: 'Xóa',
  },
  chatSettings: {
    title: 'Độ dài câu trả lời và bộ nhớ',
    label1: 'Độ dài câu trả lời tối đa',
    label2:
      'Đây là độ dài tối đa của câu trả lời mà AI có thể viết. Giới hạn càng cao, AI càng kể được nhiều hơn trong một tin nhắn.',
    label3: 'Độ dài câu trả lời tối đa',
    label4:
      'Đây là lượng hội thoại trước đó mà AI ghi nhớ. Bộ nhớ càng lớn, AI càng nhắc lại được những tin nhắn cũ hơn.',
  },
  deleteAccount: {
    title: 'Bạn có chắc không?',
    label1: 'Không thể hoàn tác thao tác này.',
    label2:
      'Bạn sẽ mất toàn bộ thông tin tài khoản, bao gồm nhân vật, lịch sử trò chuyện, người theo dõi, v.v.',
    label3: 'Để xác nhận, vui lòng nhập ID người dùng của bạn (có thể sao chép trong Cài đặt tài khoản)',
    label4: 'Lưu ý: Sau khi xóa, bạn không thể đăng ký lại tài khoản này trong vòng 7 ngày.',
    button1: 'Hủy',
    button2: 'Xóa tài khoản',
    placeholder: 'ID người dùng của bạn',
    errorToast1: 'Vui lòng nhập ID người dùng của bạn',
  },
  inviteCode: {
    title: 'Nhập mã mời',
    label1: 'Hãy nhập mã mời bạn nhận được.',
    label2: 'Mỗi người dùng chỉ có thể nhận lời mời một lần.',
    button1: 'Xác nhận',
  },
  chatReset: {
    title: 'Đặt lại cuộc trò chuyện',
    label1:
      'Sau khi đặt lại, toàn bộ ký ức, độ thân thiết và lịch sử sẽ bị xóa, nhân vật của bạn sẽ trở về mặc định. Bạn có chắc muốn đặt lại cuộc trò chuyện không? ',
    button1: 'Không',
    button2: 'Đặt lại',
  },
  chatModal1: {
    title: 'Đã hết trái tim.',
    label1: '',
    label2:
      'Hãy đăng nhập lại vào ngày mai để nhận phần thưởng miễn phí hằng ngày, hoặc mua thêm để tiếp tục trò chuyện.',
    button1: 'Nhận thêm trái tim',
    button2: 'Xem phần thưởng hằng ngày',
  },
  chatModal: {
    title: 'Đã hết trái tim. 😭',
    label1:
      'Hãy đăng nhập lại vào ngày mai để nhận phần thưởng miễn phí hằng ngày, hoặc mua thêm để tiếp tục trò chuyện! ✨',
    button1: 'Nhận thêm trái tim',
  },
  affinity: {
    affinity: '❤️‍🔥Thân thiết',
    beta: 'Beta',
    label: 'Lời nói của bạn sẽ thay đổi tâm trạng và tình cảm mà nhân vật dành cho bạn',
    chatButton: 'Xong',
    label2: '❤️Thân thiết',
    label3: 'Nhân vật sẽ đáp lại lời bạn bằng biểu tượng cảm xúc tùy theo tâm trạng',
    label4: 'Rất vui được gặp bạn',
  },
  messageEdit: { button1: 'Hủy', button2: 'Sửa' },
  mentionPopup: {
    button: 'Xác nhận',
    label1: 'Bạn muốn @ ai?',
    label2: 'Người được bạn @ chắc chắn sẽ trả lời bài viết của bạn.',
  },
  checkAgeModal: {
    button: 'Xác nhận',
    title11: 'Lưu ý về nội dung',
    label11:
      'Một số nội dung có thể nhạy cảm, chỉ dành cho người trên 18 tuổi và không phù hợp với người dưới 18 tuổi.',
    title22: 'Lưu ý về nội dung bị giới hạn',
    label22: 'Bạn không thể sử dụng một số tính năng và nội dung do giới hạn độ tuổi.',
    label33: 'Điều này giúp chúng tôi bảo vệ người dùng dưới 18 tuổi.',
    label44: 'Tôi đã đủ 18 tuổi',
    label55: 'Khi tiếp tục, bạn đồng ý với',
    label66: 'Điều khoản dịch vụ của Kivotalk',
    label77: 'Không, tôi đã đủ 18 tuổi',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Lưu ý khi đăng ký',
    label1: 'Tài khoản trước đây của bạn đã bị xóa. Vui lòng đợi 7 ngày rồi đăng ký lại.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Nhập mã quà tặng',
    label1:
      'Hãy nhập mã quà tặng bạn nhận được. Theo dõi {{link_discord}} hoặc {{link_x}} của chúng tôi để nhận thêm mã.',
    label2: 'Mỗi người dùng chỉ đổi được mỗi mã quà tặng một lần.',
    button1: 'Xác nhận',
  },
} satisfies Namespace<'dialog'>;
