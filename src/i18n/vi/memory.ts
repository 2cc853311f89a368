/*
 * Vietnamese wording for a character's memory slots: listing, editing, buying and deleting them,
 * and explaining how many are available. Two rule popups describe different schemes. The values in
 * options and popover are identifiers and stay untranslated.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} changes meaning by string: the character's name in the buy and delete prompts, a price
 * in messages in popupConfigB, a character limit in formFieldLength. It occurs twice in
 * inputPlaceHolder, so both must be filled. PopupConfigB ties slots to closeness, rising by 3 per
 * level from 3 to 15, while popupConfigA gives a flat %{memSlot} and prices extra slots in hearts.
 */
export default {
  pageTitle: { label: 'Bộ nhớ' },
  empty: { label: 'Nhân vật chưa có bộ nhớ nào. \nVui lòng nhấn + để thêm hoặc vào chat.' },
  options: [
    { label: 'Tất cả', value: 'all' },
    { label: 'Quan trọng', value: 'important' },
  ],
  popover: [
    { label: 'Sửa', value: 'edit' },
    { label: 'Xóa', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Bạn có muốn mua một ô bộ nhớ mới không? Ô bộ nhớ này chỉ dùng được cho %{MYCODE}.',
    button: 'Có',
  },
  remainToast: {
    label1: 'Bộ nhớ bạn vừa sửa sẽ không được lưu. Bạn có muốn thoát không? ',
    button1: 'Có',
    button2: 'Hủy',
  },
  deleteToast: {
    label: 'Bộ nhớ này của %{MYCODE} sẽ bị xóa. Bạn có muốn xóa không? ',
    button1: 'Có',
    button2: 'Hủy',
  },
  popupConfigB: {
    title: 'Bộ nhớ',
    label1: '1. Bộ nhớ được tạo từ các cuộc trò chuyện của bạn. Bạn có thể sửa hoặc thêm mới.',
    label2: '2. Số ô bộ nhớ tùy thuộc vào mức độ tương tác giữa bạn và nhân vật:',
    label3: '3. Bạn có thể mua ô bộ nhớ mới với giá %{MYCODE} tin nhắn.',
    button: 'Đã hiểu',
    options: [
      { label: '🙂 Quen biết', value: 3 },
      { label: '🧑‍🤝‍🧑 Bạn bè', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Người yêu', value: 12 },
      { label: '💍 Bạn đời', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Bộ nhớ',
    label1: '1. Bộ nhớ được tạo từ các cuộc trò chuyện của bạn. Bạn có thể sửa hoặc thêm mới.',
    label2:
      '2. Mỗi nhân vật có %{memSlot} ô bộ nhớ miễn phí. Bạn có thể mua ô bộ nhớ mới với giá %{memoryCost} trái tim.',
    button: 'Đã hiểu',
  },
  addToImportant: 'Đánh dấu quan trọng',
  removeFromImportant: 'Bỏ dấu quan trọng',
  inputPlaceHolder:
    'Bạn có thể thêm bất cứ điều gì muốn %{MYCODE} ghi nhớ. Nội dung quá chi tiết và phức tạp có thể khiến %{MYCODE} khó hiểu được.',
  createTitle: 'Tạo bộ nhớ',
  editTitle: 'Sửa bộ nhớ',
  formButton: 'Xong',
  formFieldLength: 'Không được vượt quá %{MYCODE} ký tự',
  memoryFullToast:
    'Bộ nhớ đã đầy nên nội dung mới sẽ không được ghi lại. Vui lòng chỉnh sửa hoặc mua ô bộ nhớ mới.',
  remainingMemory: 'Bộ nhớ',
} satisfies Namespace<'memory'>;
