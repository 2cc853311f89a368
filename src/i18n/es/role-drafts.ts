/*
 * Spanish texts for a drafts list, its delete prompt and the notice shown when the draft limit is
 * reached.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is plain text in label1, so a changed limit needs a manual edit here.
 */
export default {
  pageTitle: { label: 'Borradores' },
  empty: { label: 'Aún no hay borradores' },
  delete: { confirm: '¿Eliminar este borrador?', yes: 'Sí', no: 'No' },
  draftToast: {
    title: 'Límite de borradores alcanzado',
    label1: 'Ha alcanzado el límite máximo de 30 borradores.',
    label2: 'Para guardar este borrador nuevo, elimine uno o más de los existentes.',
    button2: 'Cerrar',
    button1: 'Ver borradores',
  },
} satisfies Namespace<'roleDrafts'>;
