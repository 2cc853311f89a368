/*
 * Vietnamese text for a creator's public page: follower caption, tab, blocking dialog, ban notice
 * and show/hide buttons.
 */
import type { Namespace } from '../texts';

/**
 * In the block dialog button1 cancels and button2 confirms, so swapping the two texts would
 * reverse what the user agrees to. The tab's value 'role-created' is an identifier and stays
 * untranslated.
 */
export default {
  pageTitle: { label: 'Người tạo' },
  follower: { label: 'Người theo dõi' },
  tabs: [{ label: 'nhân vật', value: 'role-created' }],
  block: {
    label: 'Chặn',
    title: 'Chặn người dùng này?',
    content:
      'Bạn có chắc muốn chặn người dùng này không? Bạn sẽ không còn thấy bất kỳ nội dung nào do họ tạo.',
    button1: 'Hủy',
    button2: 'Có',
  },
  userBanned: 'Người dùng này đã bị chặn vĩnh viễn do tạo nhân vật vi phạm nguyên tắc cộng đồng.',
  showBtn: 'Hiện',
  hideBtn: 'Ẩn',
} satisfies Namespace<'user'>;
