/*
 * Supplies the German wording for a character's memories: filtering, editing, marking as
 * important, deleting and buying further slots. Two versions of the explanatory popup exist side
 * by side. popupConfigA speaks of a fixed number of free slots per character, popupConfigB of a
 * number that grows with the affinity level.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} has no single meaning: in deleteToast it is the character whose memory goes, in
 * popupConfigB.label3 a price in hearts, and in formFieldLength a character count. The options in
 * popupConfigB pair each affinity level with its number of memories, rising by 3 from 3 for
 * "Bekannt" to 15 for "Partner". The \n in empty.label is a real line break between the two
 * sentences.
 */
export default {
  pageTitle: { label: 'Gedächtnis' },
  empty: {
    label: 'Der Charakter hat noch keine Erinnerungen.\nFügen Sie mit + eine hinzu oder chatten Sie.',
  },
  options: [
    { label: 'Alle', value: 'all' },
    { label: 'Wichtig', value: 'important' },
  ],
  popover: [
    { label: 'Bearbeiten', value: 'edit' },
    { label: 'Löschen', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Möchten Sie einen neuen Erinnerungsplatz kaufen? Er gilt nur für %{MYCODE}.',
    button: 'Ja',
  },
  remainToast: {
    label1: 'Die gerade bearbeitete Erinnerung wird nicht gespeichert. Möchten Sie die Seite verlassen?',
    button1: 'Ja',
    button2: 'Abbrechen',
  },
  deleteToast: {
    label: 'Diese Erinnerung von %{MYCODE} wird gelöscht. Möchten Sie fortfahren?',
    button1: 'Ja',
    button2: 'Abbrechen',
  },
  popupConfigB: {
    title: 'Gedächtnis',
    label1: '1. Erinnerungen entstehen aus Ihren Chats. Sie können sie bearbeiten und neue hinzufügen.',
    label2: '2. Die Anzahl der Erinnerungen hängt von Ihrer Affinitätsstufe mit dem Charakter ab:',
    label3: '3. Für %{MYCODE} Herzen können Sie einen neuen Erinnerungsplatz kaufen.',
    button: 'Verstanden',
    options: [
      { label: '🙂 Bekannt', value: 3 },
      { label: '🧑‍🤝‍🧑 Freund', value: 6 },
      { label: '💓 Schwarm', value: 9 },
      { label: '🌹 Liebe', value: 12 },
      { label: '💍 Partner', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Gedächtnis',
    label1: '1. Erinnerungen entstehen aus Ihren Chats. Sie können sie bearbeiten und neue hinzufügen.',
    label2:
      '2. Jeder Charakter hat %{memSlot} kostenlose Erinnerungsplätze. Für %{memoryCost} Herzen können Sie einen weiteren kaufen.',
    button: 'Verstanden',
  },
  addToImportant: 'Als wichtig markieren',
  removeFromImportant: 'Nicht mehr wichtig',
  inputPlaceHolder:
    'Tragen Sie ein, woran sich %{MYCODE} erinnern soll. Zu ausführliche oder komplizierte Inhalte versteht %{MYCODE} möglicherweise nicht.',
  createTitle: 'Erinnerung erstellen',
  editTitle: 'Erinnerung bearbeiten',
  formButton: 'Fertig',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    'Das Gedächtnis ist voll, neue Erinnerungen werden nicht gespeichert. Bitte bearbeiten Sie eine Erinnerung oder kaufen Sie einen neuen Platz.',
  remainingMemory: 'Erinnerungen',
} satisfies Namespace<'memory'>;
