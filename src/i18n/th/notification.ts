/*
 * Thai texts for the notification list and the rewards announced in it. The keys
 * `recommend_character` and `share_post` are words of the service from which a screen builds its
 * path, so renaming one would make the dynamic lookup give the empty text.
 */
import type { Namespace } from '../texts';

/**
 * The popup labels begin with a space because they continue a phrase whose start, the reward, is
 * put in front. Their second lines start at the margin, since a template literal would keep any
 * indentation.
 */
export default {
  pageTitle: { label: 'การแจ้งเตือน' },
  empty: { label: 'ยังไม่มีการแจ้งเตือน' },
  tabs: [
    { label: 'ทั้งหมด', value: 'All' },
    { label: 'รายการโปรด', value: 'Favorites' },
    { label: 'ผู้ติดตาม', value: 'Followers' },
    { label: 'ระบบ', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'ยินดีด้วย! ตัวละครของคุณได้รับเลือกเป็นตัวละครแนะนำ!',
      after: 'ขอบคุณมากที่สร้างตัวละครสุดเจ๋งตัวนี้ เราชอบทั้งบุคลิกและเสน่ห์ของตัวละครมาก และมั่นใจว่าผู้ใช้คนอื่นก็จะชอบเช่นกัน!',
      popup: {
        title: 'รับรางวัลแล้ว',
        label: ` เข้าบัญชีของคุณแล้ว
ขอบคุณสำหรับความคิดสร้างสรรค์ของคุณ — เราหวังว่าจะได้เห็นตัวละครที่ยอดเยี่ยมจากคุณอีก!`,
      },
    },
    share_post: {
      before: 'ยินดีด้วย! โพสต์ที่คุณส่งมาได้รับอนุมัติแล้ว!',
      after: '',
      popup: {
        title: 'รับรางวัลแล้ว',
        label: ` เข้าบัญชีของคุณแล้ว
ขอบคุณสำหรับความคิดสร้างสรรค์ของคุณ — เราหวังว่าจะได้เห็นโพสต์ที่ยอดเยี่ยมจากคุณอีก!`,
      },
    },
    name: 'ชื่อ',
    reward: 'รางวัล',
    views: 'ยอดดู',
    link: 'ลิงก์',
    discord: { label1: 'แชทกับทีมผู้พัฒนา Kivotalk', label2: 'เข้าร่วม Discord ของเรา' },
    btn: { claimed: 'รับแล้ว', claimReward: 'รับรางวัล', gotIt: 'เข้าใจแล้ว' },
  },
  viewDetails: 'ดูรายละเอียด',
} satisfies Namespace<'notification'>;
