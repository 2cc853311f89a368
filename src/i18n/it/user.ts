/*
 * Supplies the Italian text of a creator's profile: follower and character labels, the
 * confirmation for blocking a user and the notice for a banned one.
 */
import type { Namespace } from '../texts';

/**
 * 'role-created' identifies the tab and stays as it is; 'Personaggi' is the translated part.
 */
export default {
  pageTitle: { label: 'Creatore' },
  follower: { label: 'Seguaci' },
  tabs: [{ label: 'Personaggi', value: 'role-created' }],
  block: {
    label: 'Blocca',
    title: 'Bloccare questo utente?',
    content: 'Sei sicuro di voler bloccare questo utente? Non vedrai più nessuno dei suoi contenuti.',
    button1: 'Annulla',
    button2: 'Sì',
  },
  userBanned:
    'Questo utente è stato bloccato permanentemente per aver creato un personaggio che viola le linee guida della community.',
  showBtn: 'Mostra',
  hideBtn: 'Nascondi',
} satisfies Namespace<'user'>;
