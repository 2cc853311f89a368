/**
 * Names two tabs and a create button in English; `value` identifies a tab, `label` is shown.
 */
export default {
  tabList: [
    { label: 'Recommend', value: 'recommend' },
    { label: 'Latest', value: 'latest' },
  ],
  createBtn: 'Create',
} as const;
