/**
 * Words a character's memories in English: the list, its filters, the editing form and the
 * purchase of further slots. `%{MYCODE}` stands for something different from text to text: the
 * character in `buyMemoryToast`, a price in `popupConfigB` and a length limit in
 * `formFieldLength`, so check the sentence before filling it. The two popups explain different
 * rules. `popupConfigA` gives each character the same `%{memSlot}` free memories, while
 * `popupConfigB` ties the number to affinity and lists the levels in `options`, rising by 3 from
 * Known with 3 to Partner with 15.
 */
export default {
  pageTitle: { label: 'Memory' },
  empty: { label: 'The character has no memories yet. \nPlease click + to add one or go to chat.' },
  options: [
    { label: 'All', value: 'all' },
    { label: 'Important', value: 'important' },
  ],
  popover: [
    { label: 'Edit', value: 'edit' },
    { label: 'Delete', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Do you want to buy a new memory slot? This new memory is only available for %{MYCODE}.',
    button: 'Yes',
  },
  remainToast: {
    label1: 'The memory you just edited will not be saved. Do you want to exit? ',
    button1: 'Yes',
    button2: 'Cancel',
  },
  deleteToast: {
    label: 'The memory of %{MYCODE} will be deleted. Do you want to delete it? ',
    button1: 'Yes',
    button2: 'Cancel',
  },
  popupConfigB: {
    title: 'Memory',
    label1: '1. Memories come from your chats. You can edit them and add new ones.',
    label2: '2. The number of memories depends on your affinity level with the character:',
    label3: '3. You can purchase new memory by spending %{MYCODE} hearts.',
    button: 'Got it',
    options: [
      { label: '🙂 Known', value: 3 },
      { label: '🧑‍🤝‍🧑 Friend ', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Lover', value: 12 },
      { label: '💍 Partner', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Memory',
    label1: '1. Memories come from your chats. You can edit them and add new ones.',
    label2:
      '2. Each character has %{memSlot} free memories.You can purchase new memory by spending %{memoryCost} hearts.',
    button: 'Got it',
  },
  addToImportant: 'Add to Important',
  removeFromImportant: 'Remove Important',
  inputPlaceHolder:
    'You can add anything you want %{MYCODE} to remember. Too detailed and complex content may make %{MYCODE} difficult to understand.',
  createTitle: 'Create memory',
  editTitle: 'Edit memory',
  formButton: 'Done',
  formFieldLength: 'Do not exceed %{MYCODE} characters',
  memoryFullToast: 'Memory is full. New memories will not be recorded. Please edit or purchase a new memory.',
  remainingMemory: 'Memories',
} as const;
