/*
 * Portuguese texts for choosing which characters to connect with; pageTitle combines the heading,
 * a question and an explanation of who can reply.
 */
import type { Namespace } from '../texts';

export default {
  invite: { label: 'Convidar Mais Amigos' },
  suggested: { label: 'Sugestões' },
  searchPlaceholder: { label: 'Pesquise mais personagens' },
  selectAll: { label: 'Selecionar Todos' },
  pageTitle: {
    label: 'Minhas Conexões',
    label2: 'Com quem você quer se conectar?',
    label3: 'Publique à vontade: quem você escolher poderá ver e responder.',
  },
  button: { confirm: 'Confirmar' },
} satisfies Namespace<'connection'>;
