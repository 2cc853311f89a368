/*
 * Gives the Dutch wording for a creator's profile page, including the confirmation for blocking
 * that user and the notice shown for a banned one.
 */
import type { Namespace } from '../texts';

/**
 * In tabs, 'role-created' is an identifier and stays the same in translation; just the label is
 * Dutch. In block, button1 cancels and button2 confirms.
 */
export default {
  pageTitle: { label: 'Maker' },
  follower: { label: 'Volgers' },
  tabs: [{ label: 'personages', value: 'role-created' }],
  block: {
    label: 'Blokkeren',
    title: 'Deze Gebruiker Blokkeren?',
    content:
      'Weet je zeker dat je deze gebruiker wilt blokkeren? Je ziet dan geen inhoud van deze gebruiker meer.',
    button1: 'Annuleren',
    button2: 'Ja',
  },
  userBanned:
    'Deze gebruiker is permanent geblokkeerd vanwege het maken van een personage dat de communityrichtlijnen schendt.',
  showBtn: 'Tonen',
  hideBtn: 'Verbergen',
} satisfies Namespace<'user'>;
