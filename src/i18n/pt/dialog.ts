/*
 * Collects the Portuguese texts of the app's dialogs, one group per dialog: rating request,
 * version update, plan limits, chat deletion and reset, account deletion, age check, invite and
 * gift codes. A group typically holds a title, numbered labels and numbered buttons. The numbers
 * are names and not a ranking, so the meaning of button1 differs between groups: it declines in
 * chatReset but confirms in inviteCode. Check the group's own texts before reusing a handler or a
 * style from another dialog.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Está gostando do Kivotalk?',
    subTitle: 'Sua opinião é importante para nós!',
    giveFeedback: 'Enviar Feedback',
    rate5Stars: 'Dar 5 Estrelas',
  },
  picker: { button1: 'Cancelar', button2: 'Confirmar' },
  newVersion: { button1: 'Atualizar Agora', button2: 'Mais Tarde' },
  chatBrank: {
    title: 'Quer iniciar um novo chat?',
    label1: 'O histórico de um personagem é limitado a 3 registros. Para desbloquear mais, atualize para a',
    label2: 'Assinatura Kivotalk Pro e Ultra',
    label3: '. Clique no botão abaixo para ver as opções de assinatura.',
    button1: 'Agora não',
    button2: 'Atualizar Plano',
    label4: 'O histórico de um personagem é limitado a 3 conversas.',
    button3: 'Entendi',
  },
  chatContext: {
    title: 'Para Usuários Pro e Ultra',
    label1: 'Apenas usuários com',
    label2: 'assinatura Kivotalk Pro e Ultra',
    label3: 'podem usar estes recursos. Clique no botão abaixo para ver sua assinatura.',
    button1: 'Agora não',
    button2: 'Atualizar Plano',
  },
  chatHistoryDelete: {
    title: 'Excluir Histórico do Chat',
    label1:
      'Ao excluir, as memórias, a afinidade e o histórico serão perdidos. Tem certeza que deseja excluir estas mensagens?',
    button1: 'Não',
    button2: 'Excluir',
  },
  chatSettings: {
    title: 'Tamanho da Resposta e Memória',
    label1: 'Tamanho Máximo da Resposta',
    label2:
      'É o tamanho da resposta mais longa que a IA pode escrever. Com um limite maior, a IA pode contar mais em uma única mensagem.',
    label3: 'Tamanho Máximo da Resposta',
    label4:
      'É o quanto a IA se lembra da conversa de vocês. Com mais memória, a IA pode retomar mensagens mais antigas.',
  },
  deleteAccount: {
    title: 'Tem certeza?',
    label1: 'Esta ação não pode ser desfeita.',
    label2:
      'Você perderá todas as informações da sua conta, incluindo personagens, histórico de chats, seguidores etc.',
    label3: 'Para confirmar, digite seu ID de usuário (você pode copiá-lo em Configuração da conta)',
    label4: 'Observação: após a exclusão, a mesma conta não poderá ser registrada novamente por 7 dias.',
    button1: 'Cancelar',
    button2: 'Excluir conta',
    placeholder: 'Seu ID de usuário',
    errorToast1: 'Por favor, digite seu ID de usuário',
  },
  inviteCode: {
    title: 'Digite o código de convite',
    label1: 'Digite o código de convite que você recebeu.',
    label2: 'Cada usuário só pode ser convidado uma vez.',
    button1: 'Confirmar',
  },
  chatReset: {
    title: 'Reiniciar o chat',
    label1:
      'Ao reiniciar, todas as memórias, a afinidade e o histórico serão excluídos, e sua persona voltará ao padrão. Tem certeza que deseja reiniciar o chat?',
    button1: 'Não',
    button2: 'Reiniciar',
  },
  chatModal1: {
    title: 'Sem corações restantes.',
    label1: '',
    label2:
      'Faça login amanhã para ganhar a recompensa diária gratuita ou compre mais para continuar conversando.',
    button1: 'Obter Mais Corações',
    button2: 'Ver Recompensa Diária',
  },
  chatModal: {
    title: 'Sem corações restantes. 😭',
    label1:
      'Faça login amanhã para ganhar a recompensa diária gratuita ou compre mais para continuar conversando! ✨',
    button1: 'Obter Mais Corações',
  },
  affinity: {
    affinity: '❤️‍🔥Afinidade',
    beta: 'Beta',
    label: 'Suas palavras mudam o humor do personagem e o afeto dele por você',
    chatButton: 'Concluir',
    label2: '❤️Afinidade',
    label3: 'O personagem reage às suas palavras com emojis, conforme o humor dele',
    label4: 'Muito prazer',
  },
  messageEdit: { button1: 'Cancelar', button2: 'Editar' },
  mentionPopup: {
    button: 'Confirmar',
    label1: 'Quem você quer marcar com @?',
    label2: 'Quem você marcar com @ com certeza vai responder ao seu post.',
  },
  checkAgeModal: {
    button: 'Confirmar',
    title11: 'Aviso de Conteúdo',
    label11:
      'Alguns conteúdos podem ser explícitos e são apenas para adultos. Eles não são adequados para menores de 18 anos.',
    title22: 'Aviso de Conteúdo Limitado',
    label22: 'Alguns recursos e conteúdos não estão disponíveis para você devido a restrições de idade.',
    label33: 'Isso nos ajuda a proteger os usuários menores de 18 anos.',
    label44: 'Já tenho 18 anos ou mais',
    label55: 'Ao continuar, você concorda com os',
    label66: 'Termos de serviço do Kivotalk',
    label77: 'Não, já tenho 18 anos ou mais',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Aviso de Registro',
    label1: 'Sua conta anterior foi excluída. Por favor, aguarde 7 dias para se registrar novamente.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Digite o código de presente',
    label1:
      'Digite o código de presente que você recebeu. Siga-nos no {{link_discord}} ou no {{link_x}} para ganhar mais códigos.',
    label2: 'Cada código de presente só pode ser resgatado uma vez por usuário.',
    button1: 'Confirmar',
  },
} satisfies Namespace<'dialog'>;
