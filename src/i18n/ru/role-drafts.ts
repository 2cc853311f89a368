/*
 * Words the drafts page in Russian; the limit of 30 in draftToast is written into the text, so a
 * changed limit needs an edit here.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: { label: 'Черновики' },
  empty: { label: 'Черновиков пока нет' },
  delete: { confirm: 'Удалить этот черновик?', yes: 'Да', no: 'Нет' },
  draftToast: {
    title: 'Достигнут лимит черновиков',
    label1: 'У вас уже 30 черновиков — это максимум.',
    label2: 'Чтобы сохранить новый черновик, удалите один или несколько прежних.',
    button2: 'Закрыть',
    button1: 'К черновикам',
  },
} satisfies Namespace<'roleDrafts'>;
