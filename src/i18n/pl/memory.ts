/*
 * Supplies the Polish texts for a character's memories: listing, editing, deleting, marking as
 * important and buying more slots. Two explanatory popups share the same first point but differ on
 * the allowance: popupConfigB ties it to the affection level, popupConfigA states one free slot
 * count for every character.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} changes meaning by sentence: a character in the buy and delete toasts, a number of
 * messages in popupConfigB.label3, a character limit in formFieldLength. Passing the wrong one
 * still gives a readable but false sentence. The popupConfigB options hold numbers, rising by 3
 * per level from 3 to 15, so a pair at the third level has 9 memories. The values in options and
 * popover are keys and stay untranslated.
 */
export default {
  pageTitle: { label: 'Pamięć' },
  empty: { label: 'Postać nie ma jeszcze wspomnień.\nKliknij +, aby je dodać, lub przejdź do czatu.' },
  options: [
    { label: 'Wszystkie', value: 'all' },
    { label: 'Ważne', value: 'important' },
  ],
  popover: [
    { label: 'Edytuj', value: 'edit' },
    { label: 'Usuń', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Czy chcesz kupić nowy slot pamięci? Będzie dostępny tylko dla postaci %{MYCODE}.',
    button: 'Tak',
  },
  remainToast: {
    label1: 'Wspomnienie, które właśnie edytowałeś, nie zostanie zapisane. Czy chcesz wyjść?',
    button1: 'Tak',
    button2: 'Anuluj',
  },
  deleteToast: {
    label: 'Wspomnienie postaci %{MYCODE} zostanie usunięte. Czy chcesz je usunąć?',
    button1: 'Tak',
    button2: 'Anuluj',
  },
  popupConfigB: {
    title: 'Pamięć',
    label1: '1. Wspomnienia powstają z Twoich czatów. Możesz je edytować i dodawać nowe.',
    label2: '2. Liczba wspomnień zależy od poziomu uczuć między Tobą a postacią:',
    label3: '3. Możesz kupić nową pamięć, wykorzystując %{MYCODE} wiadomości.',
    button: 'Rozumiem',
    options: [
      { label: '🙂 Znany', value: 3 },
      { label: '🧑‍🤝‍🧑 Znajomy', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Lubię', value: 12 },
      { label: '💍 Partner', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Pamięć',
    label1: '1. Wspomnienia powstają z Twoich czatów. Możesz je edytować i dodawać nowe.',
    label2:
      '2. Darmowe sloty pamięci każdej postaci: %{memSlot}. Możesz kupić nową pamięć, wykorzystując %{memoryCost} wiadomości.',
    button: 'Rozumiem',
  },
  addToImportant: 'Dodaj do Ważne',
  removeFromImportant: 'Usuń z ważnych',
  inputPlaceHolder:
    'Dodaj wszystko, co %{MYCODE} ma zapamiętać. Zbyt szczegółowych i zawiłych treści %{MYCODE} może nie zrozumieć.',
  createTitle: 'Utwórz wspomnienie',
  editTitle: 'Edytuj wspomnienie',
  formButton: 'Gotowe',
  formFieldLength: 'Maksymalnie %{MYCODE} znaków',
  memoryFullToast:
    'Pamięć jest pełna. Nowe wspomnienia nie będą zapisywane. Edytuj obecne lub kup nowy slot pamięci.',
  remainingMemory: 'Wspomnienia',
} satisfies Namespace<'memory'>;
