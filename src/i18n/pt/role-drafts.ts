/*
 * Supplies the Portuguese text for the list of saved drafts, the delete confirmation and the
 * notice shown when no more can be stored.
 */
import type { Namespace } from '../texts';

/**
 * The limit of 30 is written into label1 rather than passed in, so it must be edited here if the
 * limit changes.
 */
export default {
  pageTitle: { label: 'Rascunhos' },
  empty: { label: 'Nenhum rascunho ainda' },
  delete: { confirm: 'Excluir este rascunho?', yes: 'Sim', no: 'Não' },
  draftToast: {
    title: 'Limite de Rascunhos Atingido',
    label1: 'Você atingiu o limite máximo de 30 rascunhos.',
    label2: 'Para salvar este novo rascunho, exclua um ou mais rascunhos existentes.',
    button2: 'Fechar',
    button1: 'Ver Rascunhos',
  },
} satisfies Namespace<'roleDrafts'>;
