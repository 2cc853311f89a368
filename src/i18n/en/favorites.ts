/**
 * Labels the favorites page in English, including its empty state and delete button.
 */
export default {
  pageTitle: { label: 'Favorites' },
  empty: { label: "There's no favorite here" },
  deleteBtn: { label: 'Delete' },
  dialoges: { label: 'Dialoges' },
} as const;
