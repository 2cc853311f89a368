/*
 * Supplies the Dutch texts for a character's memories: listing, adding, editing, deleting and
 * buying extra slots. Two explanations of the slot limit exist side by side: popupConfigA states
 * one free amount for each character through %{memSlot}, while popupConfigB ties the amount to the
 * affinity level.
 */
import type { Namespace } from '../texts';

/**
 * The values in popupConfigB.options are numbers, not identifiers as in options and popover: they
 * give the memories per level, rising by 3, so "Vriend" stands for 6 and "Partner" for 15.
 * %{MYCODE} changes meaning by string: a character's name in deleteToast, a price in
 * popupConfigB.label3, a character limit in formFieldLength. Check the sentence before passing a
 * value.
 */
export default {
  pageTitle: { label: 'Geheugen' },
  empty: {
    label: 'Het karakter heeft nog geen herinneringen.\nTik op + om er een toe te voegen of ga chatten.',
  },
  options: [
    { label: 'Alle', value: 'all' },
    { label: 'Belangrijk', value: 'important' },
  ],
  popover: [
    { label: 'Bewerken', value: 'edit' },
    { label: 'Verwijderen', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Wil je een nieuwe geheugenplaats kopen? Deze is alleen beschikbaar voor %{MYCODE}.',
    button: 'Ja',
  },
  remainToast: {
    label1: 'De herinnering die je net hebt bewerkt, wordt niet opgeslagen. Wil je stoppen?',
    button1: 'Ja',
    button2: 'Annuleren',
  },
  deleteToast: {
    label: 'Deze herinnering van %{MYCODE} wordt verwijderd. Wil je doorgaan?',
    button1: 'Ja',
    button2: 'Annuleren',
  },
  popupConfigB: {
    title: 'Geheugen',
    label1: '1. Herinneringen ontstaan uit je chats. Je kunt ze bewerken en nieuwe toevoegen.',
    label2: '2. Het aantal herinneringen hangt af van je affiniteitsniveau met het karakter:',
    label3: '3. Je kunt een nieuwe geheugenplaats kopen voor %{MYCODE} berichten.',
    button: 'Begrepen',
    options: [
      { label: '🙂 Bekend', value: 3 },
      { label: '🧑‍🤝‍🧑 Vriend', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Liefde', value: 12 },
      { label: '💍 Partner', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Geheugen',
    label1: '1. Herinneringen ontstaan uit je chats. Je kunt ze bewerken en nieuwe toevoegen.',
    label2:
      '2. Elk karakter heeft %{memSlot} gratis geheugenplaatsen. Je kunt een nieuwe geheugenplaats kopen voor %{memoryCost} berichten.',
    button: 'Begrepen',
  },
  addToImportant: 'Markeren als belangrijk',
  removeFromImportant: 'Niet meer belangrijk',
  inputPlaceHolder:
    'Voeg alles toe wat %{MYCODE} moet onthouden. Te gedetailleerde of ingewikkelde tekst kan voor %{MYCODE} moeilijk te begrijpen zijn.',
  createTitle: 'Herinnering maken',
  editTitle: 'Herinnering bewerken',
  formButton: 'Klaar',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    'Het geheugen is vol. Nieuwe herinneringen worden niet opgeslagen. Bewerk een herinnering of koop een nieuwe geheugenplaats.',
  remainingMemory: 'Herinneringen',
} satisfies Namespace<'memory'>;
