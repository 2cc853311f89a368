/*
 * Arabic texts of the notifications list, its tabs and the rewards that can be claimed from it.
 */
import type { Namespace } from '../texts';

/**
 * The tab values are capitalised, 'All' and not 'all' as in the memory texts, so the two cannot be
 * compared with each other. The popup labels open with a space because they continue a sentence:
 * what was received goes in front. Their second line starts at the margin since indentation inside
 * a template literal would be shown.
 */
export default {
  pageTitle: { label: 'الإشعارات' },
  empty: { label: 'لا توجد إشعارات هنا' },
  tabs: [
    { label: 'الكل', value: 'All' },
    { label: 'المفضلة', value: 'Favorites' },
    { label: 'المتابعون', value: 'Followers' },
    { label: 'النظام', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'تهانينا! اختيرت شخصيتك ضمن الشخصيات الموصى بها!',
      after:
        'شكرًا جزيلًا لك على ابتكار هذه الشخصية الرائعة. أحببنا طباعها وروحها كثيرًا، ونثق بأن المستخدمين الآخرين سيحبونها أيضًا!',
      popup: {
        title: 'تم استلام المكافأة',
        label: ` أُضيفت إلى حسابك.
شكرًا على إبداعك، ونأمل أن تواصل ابتكار المزيد من الشخصيات المذهلة!`,
      },
    },
    share_post: {
      before: 'تهانينا! تمت الموافقة على المنشور الذي أرسلته!',
      after: '',
      popup: {
        title: 'تم استلام المكافأة',
        label: ` أُضيفت إلى حسابك.
شكرًا على إبداعك، ونأمل أن تواصل كتابة المزيد من المنشورات المذهلة!`,
      },
    },
    name: 'الاسم',
    reward: 'المكافأة',
    views: 'المشاهدات',
    link: 'الرابط',
    discord: { label1: 'تحدث مع مطوري Kivotalk', label2: 'انضم إلينا على Discord' },
    btn: { claimed: 'تم الاستلام', claimReward: 'استلام المكافأة', gotIt: 'فهمت' },
  },
  viewDetails: 'عرض التفاصيل',
} satisfies Namespace<'notification'>;
