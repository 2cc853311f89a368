/*
 * Supplies the Spanish tabs and create button for an activity page, with the tab values left in
 * English as codes.
 */
import type { Namespace } from '../texts';

export default {
  tabList: [
    { label: 'Recomendado', value: 'recommend' },
    { label: 'Último', value: 'latest' },
  ],
  createBtn: 'Crear',
} satisfies Namespace<'activityDetail'>;
