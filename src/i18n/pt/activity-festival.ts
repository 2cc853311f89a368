/*
 * Provides the Portuguese texts of a Valentine's Day event in which users read a character's
 * interview, from the rules popup to the closing notice.
 */
import type { Namespace } from '../texts';

/**
 * The event dates, 13.02 to 25.02, are plain text inside rules.content, so a new period means
 * editing that string. The blank line after its opening question is part of the displayed text.
 */
export default {
  rules: {
    title: 'Evento Especial do Dia dos Namorados',
    content: `O que seu personagem favorito diria em uma entrevista de Dia dos Namorados, com dez perguntas respondidas de coração aberto?

1. Período do evento: 13.02 – 25.02. Durante o evento, cada usuário pode ver de graça a entrevista de um personagem.
2. A entrevista que você viu fica salva. Escolha o mesmo personagem para vê-la de novo.
3. Depois do evento, não será mais possível desbloquear novas entrevistas, mas você ainda poderá ver as que já desbloqueou.`,
    button: 'Entendi',
  },
  pageTitle: 'Entrevista de Rua do Dia dos Namorados',
  interviewee: 'Entrevistado',
  view: 'Ver',
  activityActive: 'Converse com pelo menos 1 personagem para ver a entrevista dele.',
  activityEnd: 'Este evento terminou. Fique de olho no próximo!',
  interviewTime: 'Horário da entrevista:',
  interviewLocation: 'Local da entrevista:',
  interviewInterviewee: 'Entrevistado:',
  selectCharacter: 'Selecione um personagem',
  confirmBtn: 'Confirmar',
  afterword: 'Epílogo',
} satisfies Namespace<'activityFestival'>;
