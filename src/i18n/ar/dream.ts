/*
 * Arabic texts of the dream cards: an introduction, the kinds of dream, the draw with its
 * confirmation, and the history. The kinds take their ids from DREAM_CARD_IDS, so translated
 * titles can change without touching the ids by which a card is known.
 */
import { DREAM_CARD_IDS } from '../dream-card-ids';
import type { Namespace } from '../texts';

/**
 * In dream_types, title carries an emoji and pageTitle is the same name without it, so both change
 * together. tips1 quotes the label of home_draw_btn word for word; if that button is renamed, the
 * hint has to follow or it names a button nobody can find. The cost in confirm_draw_toast is a
 * placeholder and must stay in the sentence.
 */
export default {
  intro_page_popup: {
    title: 'التقط حلمًا',
    title2: 'أنواع الأحلام',
    tips1: 'اضغط على "التقط حلمًا"، واختر بطاقة، وادخل عالم أحلام الشخصية.',
    tips2: 'اضغط هنا للعودة إلى الأحلام التي فتحتها.',
  },
  dream_types: [
    {
      id: DREAM_CARD_IDS.purelove,
      title: '💗 حلم الحب البريء',
      pageTitle: 'حلم الحب البريء',
      desc: 'حلم رقيق حنون يشعر فيه كل قلب بنبض الآخر.',
    },
    {
      id: DREAM_CARD_IDS.memory,
      title: '💙 حلم الذكريات',
      pageTitle: 'حلم الذكريات',
      desc: 'عد بالزمن إلى لحظات دافئة وتفاصيل كاد يطويها النسيان.',
    },
    {
      id: DREAM_CARD_IDS.future,
      title: '✨ حلم المستقبل',
      pageTitle: 'حلم المستقبل',
      desc: 'حلم يقودك إلى المستقبل، أمنية هادئة أو نبوءة لم تتحقق بعد.',
    },
    {
      id: DREAM_CARD_IDS.otherworld,
      title: '💜 حلم المغامرة',
      pageTitle: 'حلم المغامرة',
      desc: 'حلم حافل بالمغامرات تسير فيه مع الشخصية جنبًا إلى جنب في عالم آخر.',
    },
    {
      id: DREAM_CARD_IDS.passionate,
      title: '❤️ حلم الرغبة',
      pageTitle: 'حلم الرغبة',
      desc: 'حلم حميم مفعم بالشغف تطفو فيه الرغبات الدفينة بهدوء.',
    },
  ],
  confirm_draw_toast: {
    title: 'تأكيد السحب',
    content: 'يكلف سحب البطاقة %{cost} قلوب. هل تريد المتابعة؟',
    tips: 'عدم الإظهار مرة أخرى',
    button: 'سحب',
  },
  home_title: 'حلم',
  home_draw_btn: 'التقط حلمًا',
  home_draw_btn_tips: 'مجاني',
  home_history_btn: 'الأحلام السابقة',
  draw_step_one_tips1: 'اختر حلمك',
  draw_step_one_tips2: 'اضغط على بطاقة لتكشف قدرك...',
  draw_step_two_tips1: 'اضغط لقلب البطاقة',
  draw_step_two_tips2: 'اضغط للمتابعة',
  detail_draw_btn: 'اسحب مجددًا',
  history_page_title: 'الأحلام السابقة',
  detail_page_empty: 'لا توجد أحلام بعد. جرّب التقاط حلم الآن!',
  createFaild: 'تعذر الإنشاء',
  tryAgain: 'اضغط لإعادة المحاولة',
} satisfies Namespace<'dream'>;
