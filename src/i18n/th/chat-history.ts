/*
 * Thai labels for the chat list; pin and unpin are a pair, and the empty state brings its own
 * button text.
 */
import type { Namespace } from '../texts';

export default {
  myFavorites: { label: 'รายการโปรดของฉัน' },
  seeAll: { label: 'ดูทั้งหมด' },
  recentChats: { label: 'แชทล่าสุด' },
  remove: { label: 'นำออก' },
  pin: { label: 'ตรึง' },
  unpin: { label: 'เลิกตรึง' },
  banned: { label: 'ถูกแบน' },
  empty: { label: 'คุณยังไม่ได้เริ่มแชท', btnTxt: 'สำรวจตัวละคร' },
} satisfies Namespace<'chatHistory'>;
