/*
 * Thai store tabs and the messages for a watched advertisement or none to show.
 */
import type { Namespace } from '../texts';

export default {
  storeTabs: [
    { label: 'ร้านค้า', value: 'store' },
    { label: 'รางวัล', value: 'reward' },
  ],
  noAds: 'ขออภัย ขณะนี้ยังไม่มีโฆษณาให้ดู',
  reward: { success: 'ขอบคุณที่รับชม! เพิ่มหัวใจให้คุณแล้ว' },
} satisfies Namespace<'messages'>;
