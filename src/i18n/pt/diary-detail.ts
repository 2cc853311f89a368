/*
 * Supplies the Portuguese texts of the character diary page: titles, the unlock dialog, the three
 * diary types and the full rules. Each heading label_11 to label_51 pairs with the content entry
 * of the same number. diaryConfig has one title per relationship stage, in the order the rules
 * give: crush, lover, partner.
 */
import type { Namespace } from '../texts';

/**
 * The rules state limits in plain text, so a changed limit means editing the strings; the price of
 * 20 hearts appears in both content_21 and content_51. The free diary needs more than 5 messages
 * on the previous day, so 5 are too few and 6 suffice, while a paid unlock needs just 1. If one
 * character got 30 messages and another 12, the first gets the free diary, unless it was already
 * paid for; then it passes to the second. Leave the names in %{MYCODE} and %{char} unchanged.
 */
export default {
  pageTitle: { title: 'Diário de %{MYCODE}' },
  button: { label: 'Começar a Conversar' },
  unlockDiary: {
    title: 'Desbloquear o diário',
    content: 'Tem certeza que deseja desbloquear o diário deste dia?',
    button: 'Desbloquear',
  },
  diaryConfig: {
    crush: 'Diário da paixão de %{char}——O Batimento em Segredo',
    lover: 'Diário do amante de %{char}——Um Batimento Compartilhado',
    partner: 'Diário do parceiro de %{char}——Dias Tecidos a Dois',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Diário bloqueado',
      label: 'Surge das conversas do dia a dia, mas precisa ser desbloqueado para você ler.',
    },
    {
      id: 2,
      title: 'Diário normal',
      label: 'Obtido nas conversas do dia a dia e disponível para ler na hora.',
    },
    {
      id: 3,
      title: 'Diário especial',
      label: 'Um diário raro, desbloqueado quando seu nível de afeto aumenta.',
    },
  ],
  diaryRules: {
    title: 'Regras do diário',
    label_11: '1. Como os diários são gerados',
    content_11: `Todo dia você ganha um diário gratuito, escrito por um personagem a quem enviou mais de 5 mensagens no dia anterior.
- Horário: o diário é escrito todos os dias entre 10h00 e 12h00. Avisaremos quando estiver pronto.
- Ordem: o personagem a quem você enviou mais mensagens vem primeiro.`,
    label_21: '2. Como desbloquear diários',
    content_21: `- Como: escolha uma data bloqueada no calendário e desbloqueie o diário dela por 20 corações.
- Condição: ter enviado pelo menos 1 mensagem ao personagem no dia anterior a essa data.
- Prazo: nenhum. Você pode desbloquear o diário quando quiser.`,
    label_31: '3. Diários especiais',
    content_31:
      'Os diários especiais aparecem conforme sua relação com um personagem se aprofunda. São três estágios: paixão → amante → parceiro. Continue conversando para chegar ao próximo!',
    label_41: '4. Diários especiais e diários normais',
    content_41: `- No mesmo dia: quando há um diário especial, ele substitui o diário normal daquele dia.
- Já desbloqueado: mesmo que tenha desbloqueado um diário normal antes, você ainda pode ganhar um diário especial.`,
    label_51: '5. Diários gratuitos e diários pagos',
    content_51: `- Próximo personagem: se você já pagou para desbloquear o diário do primeiro personagem, o diário gratuito passa para o segundo com mais mensagens, e assim por diante.
- Sem diário gratuito: se você pagou para desbloquear os diários de todos esses personagens, nenhum diário gratuito é escrito nesse dia.
- Mais diários: depois do diário gratuito, cada diário adicional custa 20 corações.`,
  },
  nodiary: '%{MYCODE} não escreveu no diário hoje.',
  congratulations: 'Parabéns!',
  check: 'Ver',
  diaryUnlocked: 'Diário desbloqueado.',
  diaryLockedFaild: 'Falha ao desbloquear o diário. Tente novamente.',
  typeDiary: 'Tipos de diário',
  specialDiaryTips: 'Deixei um diário especial para você.',
} satisfies Namespace<'diaryDetail'>;
