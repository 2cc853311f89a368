/*
 * Arabic texts for entering an invitation code and for inviting others.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} is a placeholder and keeps its Latin spelling; the catalogue test compares it with the
 * English text.
 */
export default {
  enterInvitationCode: 'أدخل رمز الدعوة',
  shareInvitationLang:
    "انضم إلى Kivotalk! استخدم رمز الدعوة الخاص بي %{MYCODE} لتبدأ، وأدخله في صفحة 'تعديل الملف الشخصي'، ولنستمتع معًا!",
} satisfies Namespace<'task'>;
