/*
 * Supplies the Portuguese text for a character's memories: listing and filtering them, editing,
 * deleting, and buying another slot. Two variants of the help popup explain the allowance
 * differently. One ties it to the affinity level through a list of tiers, the other states a flat
 * number of free memories for each character.
 */
import type { Namespace } from '../texts';

/**
 * The token %{MYCODE} has no single meaning: it is a message price in popupConfigB.label3, a
 * length limit in formFieldLength and the one who should remember in inputPlaceHolder, where both
 * occurrences receive the same value. In popupConfigB.options value is the number of memories for
 * that tier, rising by 3 a step, so "Crush", the third tier, gives 9. Elsewhere value is an
 * identifier such as 'important' or 'edit' and must not be translated. The \n in empty.label is a
 * real line break.
 */
export default {
  pageTitle: { label: 'Memória' },
  empty: { label: 'O personagem ainda não tem memórias.\nClique em + para adicionar uma ou vá conversar.' },
  options: [
    { label: 'Todas', value: 'all' },
    { label: 'Importante', value: 'important' },
  ],
  popover: [
    { label: 'Editar', value: 'edit' },
    { label: 'Excluir', value: 'delete' },
  ],
  buyMemoryToast: {
    label:
      'Deseja comprar um novo slot de memória? Essa nova memória ficará disponível apenas para %{MYCODE}.',
    button: 'Sim',
  },
  remainToast: {
    label1: 'A memória que você acabou de editar não será salva. Deseja sair?',
    button1: 'Sim',
    button2: 'Cancelar',
  },
  deleteToast: {
    label: 'A memória de %{MYCODE} será excluída. Deseja excluí-la?',
    button1: 'Sim',
    button2: 'Cancelar',
  },
  popupConfigB: {
    title: 'Memória',
    label1: '1. As memórias vêm das suas conversas. Você pode editá-las e adicionar novas.',
    label2: '2. O número de memórias depende do seu nível de afinidade com o personagem:',
    label3: '3. Você pode comprar uma nova memória por %{MYCODE} mensagens.',
    button: 'Entendi',
    options: [
      { label: '🙂 Conhecido', value: 3 },
      { label: '🧑‍🤝‍🧑 Amigo', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Amor', value: 12 },
      { label: '💍 Parceiro', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Memória',
    label1: '1. As memórias vêm das suas conversas. Você pode editá-las e adicionar novas.',
    label2:
      '2. Cada personagem tem %{memSlot} memórias gratuitas. Você pode comprar uma nova memória por %{memoryCost} mensagens.',
    button: 'Entendi',
  },
  addToImportant: 'Marcar como importante',
  removeFromImportant: 'Remover das importantes',
  inputPlaceHolder:
    'Adicione tudo o que quiser que %{MYCODE} lembre. Um conteúdo detalhado ou complexo demais pode ser difícil para %{MYCODE} entender.',
  createTitle: 'Criar memória',
  editTitle: 'Editar memória',
  formButton: 'Concluir',
  formFieldLength: 'Máximo %{MYCODE} caracteres',
  memoryFullToast:
    'A memória está cheia. Novas memórias não serão registradas. Edite uma memória ou compre uma nova.',
  remainingMemory: 'Memórias',
} satisfies Namespace<'memory'>;
