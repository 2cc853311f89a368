/*
 * Supplies the Spanish texts for choosing which characters a user connects with. Under pageTitle,
 * label is the title itself, label2 the question put to the user and label3 the explanation that
 * those chosen can see and answer posts.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Invitar a más amigos' },
  suggested: { label: 'Sugeridos' },
  searchPlaceholder: { label: 'Buscar más personajes' },
  selectAll: { label: 'Seleccionar todo' },
  pageTitle: {
    label: 'Mis Conexiones',
    label2: '¿Con quién quieres conectar?',
    label3: 'Publica con libertad: quienes elijas podrán verlo y responder.',
  },
  button: { confirm: 'Confirmar' },
} satisfies Namespace<'connection'>;
