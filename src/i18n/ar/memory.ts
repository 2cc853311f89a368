/*
 * Arabic texts for viewing, editing, buying and deleting a character's memories. Two variants
 * explain the rules: popupConfigB ties the number of memories to the level of closeness,
 * popupConfigA names one free number for any character.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} means something different from text to text: a character in buyMemoryToast, a price in
 * hearts in label3 of popupConfigB, a character limit in formFieldLength. It therefore has to be
 * filled per text, never with one shared value. The option values of popupConfigB rise by 3 per
 * level, from 3 to 15, and belong to the rule in label2.
 */
export default {
  pageTitle: { label: 'الذكريات' },
  empty: { label: 'ليس لدى الشخصية ذكريات بعد. \nاضغط على + لإضافة ذكرى أو انتقل إلى الدردشة.' },
  options: [
    { label: 'الكل', value: 'all' },
    { label: 'مهم', value: 'important' },
  ],
  popover: [
    { label: 'تعديل', value: 'edit' },
    { label: 'حذف', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'هل تريد شراء خانة ذاكرة جديدة؟ ستكون هذه الذاكرة متاحة مع %{MYCODE} فقط.',
    button: 'نعم',
  },
  remainToast: {
    label1: 'لن تُحفظ الذكرى التي عدلتها للتو. هل تريد الخروج؟ ',
    button1: 'نعم',
    button2: 'إلغاء',
  },
  deleteToast: {
    label: 'ستُحذف هذه الذكرى من ذكريات %{MYCODE}. هل تريد حذفها؟ ',
    button1: 'نعم',
    button2: 'إلغاء',
  },
  popupConfigB: {
    title: 'الذكريات',
    label1: '1. تنشأ الذكريات من محادثاتك. يمكنك تعديلها وإضافة ذكريات جديدة.',
    label2: '2. يعتمد عدد الذكريات على مستوى الألفة بينك وبين الشخصية:',
    label3: '3. يمكنك شراء ذاكرة جديدة مقابل %{MYCODE} قلوب.',
    button: 'فهمت',
    options: [
      { label: '🙂 معروف', value: 3 },
      { label: '🧑‍🤝‍🧑 صديق', value: 6 },
      { label: '💓 إعجاب', value: 9 },
      { label: '🌹 حبيب', value: 12 },
      { label: '💍 شريك', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'الذكريات',
    label1: '1. تنشأ الذكريات من محادثاتك. يمكنك تعديلها وإضافة ذكريات جديدة.',
    label2: '2. لكل شخصية %{memSlot} ذكريات مجانية. يمكنك شراء ذاكرة جديدة مقابل %{memoryCost} قلوب.',
    button: 'فهمت',
  },
  addToImportant: 'إضافة إلى المهم',
  removeFromImportant: 'إزالة من المهم',
  inputPlaceHolder:
    'أضف أي شيء تريد أن يتذكره %{MYCODE}. قد يصعب على %{MYCODE} فهم المحتوى الشديد التفصيل والتعقيد.',
  createTitle: 'إنشاء ذكرى',
  editTitle: 'تعديل الذكرى',
  formButton: 'تم',
  formFieldLength: 'لا تتجاوز %{MYCODE} من الأحرف',
  memoryFullToast: 'الذاكرة ممتلئة، ولن تُسجل ذكريات جديدة. يرجى تعديل الذكريات أو شراء ذاكرة جديدة.',
  remainingMemory: 'الذكريات',
} satisfies Namespace<'memory'>;
