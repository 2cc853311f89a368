/*
 * Arabic texts of a Valentine's event in which users watch interviews with characters, from the
 * rules to the closing word.
 */
import type { Namespace } from '../texts';

/**
 * The rules are a template literal, so their line breaks and blank lines are shown text. The event
 * period is typed into them and does not follow any setting.
 */
export default {
  rules: {
    title: 'حدث عيد الحب الخاص',
    content: `ماذا ستقول شخصيتك المفضلة في مقابلة عيد الحب — عشرة أسئلة وإجابات نابعة من القلب؟

1. مدة الحدث: 13.02 – 25.02. خلال الحدث، يمكن لكل مستخدم مشاهدة مقابلة شخصية واحدة مجانًا.
2. تُحفظ كل مقابلة تشاهدها. اختر الشخصية نفسها لمشاهدتها مرة أخرى.
3. بعد انتهاء الحدث، لن تتمكن من فتح مقابلات جديدة، لكن تبقى المقابلات التي فتحتها متاحة لك.`,
    button: 'فهمت',
  },
  pageTitle: 'مقابلة شارع عيد الحب',
  interviewee: 'المقابَل',
  view: 'عرض',
  activityActive: 'تحدث مع شخصية واحدة على الأقل لمشاهدة مقابلتها.',
  activityEnd: 'انتهى هذا الحدث. ترقب الحدث القادم!',
  interviewTime: 'وقت المقابلة:',
  interviewLocation: 'مكان المقابلة:',
  interviewInterviewee: 'المقابل:',
  selectCharacter: 'اختر شخصية',
  confirmBtn: 'تأكيد',
  afterword: 'النهاية',
} satisfies Namespace<'activityFestival'>;
