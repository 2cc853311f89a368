/*
 * Provides the Italian texts for a character's memories: listing, filtering, editing, deleting and
 * buying extra slots. Two popups explain the slot rules differently: popupConfigB ties the number
 * of memories to affinity, while popupConfigA states a flat free allowance through %{memSlot}.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} does not always stand for the same kind of value: it is the character in deleteToast
 * and inputPlaceHolder, but a price in popupConfigB.label3 and a character limit in
 * formFieldLength. The values in popupConfigB.options are numbers, three more per affinity stage,
 * so "Amico" means 6 memories and "Coppia" 15. In options and popover the values are string
 * identifiers instead, and must stay untranslated.
 */
export default {
  pageTitle: { label: 'Memoria' },
  empty: { label: 'Il personaggio non ha ancora ricordi.\nTocca + per aggiungerne uno o vai alla chat.' },
  options: [
    { label: 'Tutte', value: 'all' },
    { label: 'Importante', value: 'important' },
  ],
  popover: [
    { label: 'Modifica', value: 'edit' },
    { label: 'Elimina', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Vuoi acquistare un nuovo slot di memoria? Sarà disponibile solo per %{MYCODE}.',
    button: 'Sì',
  },
  remainToast: {
    label1: 'Il ricordo che hai appena modificato non verrà salvato. Vuoi uscire?',
    button1: 'Sì',
    button2: 'Annulla',
  },
  deleteToast: {
    label: 'Questo ricordo di %{MYCODE} verrà eliminato. Vuoi eliminarlo?',
    button1: 'Sì',
    button2: 'Annulla',
  },
  popupConfigB: {
    title: 'Memoria',
    label1: '1. I ricordi nascono dalle tue chat. Puoi modificarli e aggiungerne di nuovi.',
    label2: '2. Il numero di ricordi dipende dal tuo livello di affinità con il personaggio:',
    label3: '3. Puoi acquistare un nuovo slot di memoria per %{MYCODE} cuori.',
    button: 'Comprendo',
    options: [
      { label: '🙂 Conosciuto', value: 3 },
      { label: '🧑‍🤝‍🧑 Amico', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Amore', value: 12 },
      { label: '💍 Coppia', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Memoria',
    label1: '1. I ricordi nascono dalle tue chat. Puoi modificarli e aggiungerne di nuovi.',
    label2:
      '2. Ogni personaggio ha %{memSlot} slot di memoria gratuiti. Puoi acquistarne uno nuovo per %{memoryCost} cuori.',
    button: 'Comprendo',
  },
  addToImportant: 'Segna come importante',
  removeFromImportant: 'Rimuovi dagli importanti',
  inputPlaceHolder:
    'Puoi aggiungere tutto ciò che vuoi far ricordare a %{MYCODE}. Se il testo è troppo dettagliato o complesso, %{MYCODE} potrebbe faticare a capirlo.',
  createTitle: 'Crea ricordo',
  editTitle: 'Modifica ricordo',
  formButton: 'Fatto',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    'La memoria è piena e i nuovi ricordi non verranno salvati. Modifica quelli esistenti o acquista un nuovo slot di memoria.',
  remainingMemory: 'Ricordi',
} satisfies Namespace<'memory'>;
