/*
 * Supplies the Vietnamese wording around purchases: failure and pending-payment notices, the rules
 * of the top-up event, and a few button and banner captions. Notices that need a heading are
 * title/content pairs, while waitsForAnotherAccount is a bare string. The object is plain data;
 * `satisfies` compares it with Namespace<'pay'> during type checking and adds nothing at run time.
 */
import type { Namespace } from '../texts';

/**
 * heartsWillFollow and paymentOpen must stay distinct: the first says the money has arrived and
 * warns against paying again, the second that the order is still unpaid. The event period in
 * rules.content is literal text, whereas eventDuration takes its period through %{range}, so a
 * changed period touches both. Keep %{range} and %{rate} verbatim when rewording, since they are
 * filled in by name.
 */
export default {
  billingUnavailable: {
    title: 'Hiện không thể mua',
    content: 'Vui lòng cập nhật Google Play Store lên phiên bản mới nhất rồi thử lại.',
  },
  iapNotAvailable: {
    title: 'Mua không thành công',
    content: 'Vui lòng kiểm tra kết nối mạng hoặc cài đặt thiết bị.',
  },
  heartsWillFollow: {
    title: 'Đã nhận thanh toán',
    content: 'Trái tim sẽ được cộng ngay khi giao dịch được xác nhận. Bạn không cần thanh toán lại.',
  },
  paymentOpen: {
    title: 'Thanh toán chưa hoàn tất',
    content: 'Đơn hàng này chưa được thanh toán. Bạn sẽ nhận được trái tim sau khi thanh toán xong.',
  },
  waitsForAnotherAccount:
    'Gói này đang chờ xử lý cho một tài khoản khác trên thiết bị này. Vui lòng chọn gói khác.',
  rules: {
    title: 'Thể lệ sự kiện Nạp Tích Lũy',
    content: `1. Thời gian sự kiện: 13 tháng 2, 2026 – 25 tháng 2, 2026.
2. Chỉ lượng “Hearts” bạn thực sự mua mới được tính vào tổng tích lũy. “Hearts” tặng thêm từ ưu đãi “100% MORE” hoặc các khuyến mãi khác sẽ không được tính.
3. Giao dịch mua Thẻ Tháng không được tính.
4. Mỗi phần thưởng chỉ được nhận một lần.`,
    button: 'Đã hiểu',
  },
  watchAds: 'Xem quảng cáo',
  eventDuration: 'Thời gian sự kiện: %{range}',
  bigMore: 'ƯU ĐÃI LỚN %{rate}',
  topUpEvent: 'Sự kiện Nạp Tích Lũy',
  totalTopUp: 'Đến phần thưởng tiếp theo',
  claimBtn: 'Nhận',
} satisfies Namespace<'pay'>;
