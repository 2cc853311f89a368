/*
 * Supplies the French text for a character's memories: filters, item actions, the editing form,
 * purchase and deletion prompts, and two versions of the help popup. popupConfigA states one free
 * allowance, and popupConfigB lists an allowance per affinity level. Filters and actions carry
 * fixed values beside their translated labels, so translation leaves the values alone.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} has no single meaning here: it is a character's name in buyMemoryToast, a price in
 * label3 of popupConfigB and a maximum length in formFieldLength, so check each string before
 * filling it. inputPlaceHolder contains it twice, and both places need the name. In popupConfigB
 * the numeric values are memory counts that rise by 3 per level, so Crush gives 9 and Paire 15;
 * they complete the sentence in label2, which ends in a colon.
 */
export default {
  pageTitle: { label: 'Mémoire' },
  empty: {
    label:
      "Ce personnage n'a encore rien en mémoire.\nAppuyez sur + pour ajouter une mémoire, ou allez chatter.",
  },
  options: [
    { label: 'Toutes', value: 'all' },
    { label: 'Important', value: 'important' },
  ],
  popover: [
    { label: 'Modifier', value: 'edit' },
    { label: 'Supprimer', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'Voulez-vous acheter un nouvel emplacement de mémoire ? Il ne sera disponible que pour %{MYCODE}.',
    button: 'Oui',
  },
  remainToast: {
    label1: 'La mémoire que vous venez de modifier ne sera pas enregistrée. Voulez-vous quitter ?',
    button1: 'Oui',
    button2: 'Annuler',
  },
  deleteToast: {
    label: 'Cette mémoire de %{MYCODE} sera effacée. Voulez-vous la supprimer ?',
    button1: 'Oui',
    button2: 'Annuler',
  },
  popupConfigB: {
    title: 'Mémoire',
    label1: '1. Les mémoires viennent de vos chats. Vous pouvez les modifier et en ajouter.',
    label2: "2. Leur nombre dépend de votre niveau d'affinité avec le personnage :",
    label3: '3. Vous pouvez acheter une nouvelle mémoire pour %{MYCODE} coeurs.',
    button: 'Compris',
    options: [
      { label: '🙂 Connu', value: 3 },
      { label: '🧑‍🤝‍🧑 Ami', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Amour', value: 12 },
      { label: '💍 Paire', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Mémoire',
    label1: '1. Les mémoires viennent de vos chats. Vous pouvez les modifier et en ajouter.',
    label2:
      '2. Chaque personnage dispose de %{memSlot} mémoires gratuites. Vous pouvez en acheter une nouvelle pour %{memoryCost} coeurs.',
    button: 'Compris',
  },
  addToImportant: 'Ajouter à Important',
  removeFromImportant: "Retirer d'Important",
  inputPlaceHolder:
    "Ajoutez tout ce que %{MYCODE} doit retenir. Si le contenu est trop détaillé ou trop complexe, %{MYCODE} risque d'avoir du mal à le comprendre.",
  createTitle: 'Créer une mémoire',
  editTitle: 'Modifier la mémoire',
  formButton: 'Terminé',
  formFieldLength: 'Maximum %{MYCODE} characters',
  memoryFullToast:
    'La mémoire est pleine : plus rien ne sera retenu. Veuillez modifier une mémoire ou en acheter une nouvelle.',
  remainingMemory: 'Mémoires',
} satisfies Namespace<'memory'>;
