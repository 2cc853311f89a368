/*
 * Supplies the Portuguese text for buying hearts and for the accumulated top-up event. Purchase
 * messages distinguish a store that cannot be used, a payment awaiting confirmation, an order not
 * yet paid and a package held for another account.
 */
import type { Namespace } from '../texts';

/**
 * Keep heartsWillFollow and paymentOpen apart: the first tells users not to pay again, the second
 * that payment is still due. The event period is fixed text in rules.content, while eventDuration
 * takes it as %{range}, so the two must agree. By rule 2, buying 500 hearts with a 100% bonus adds
 * 500 to the total, not 1000.
 */
export default {
  billingUnavailable: {
    title: 'Compra indisponível',
    content: 'Atualize a Google Play Store para a versão mais recente e tente novamente.',
  },
  iapNotAvailable: {
    title: 'Falha na compra',
    content: 'Verifique sua conexão ou as configurações do dispositivo.',
  },
  heartsWillFollow: {
    title: 'Pagamento recebido',
    content: 'Seus corações chegarão assim que ele for confirmado. Não é preciso pagar de novo.',
  },
  paymentOpen: {
    title: 'Pagamento pendente',
    content: 'Este pedido ainda não foi pago. Seus corações chegarão assim que o pagamento for feito.',
  },
  waitsForAnotherAccount:
    'Este pacote está aguardando outra conta neste dispositivo. Por favor, escolha outro pacote.',
  rules: {
    title: 'Regras do Evento de Recarga Acumulada',
    content: `1. Período do evento: 13 de fevereiro de 2026 – 25 de fevereiro de 2026.
2. Só os “Hearts” que você realmente comprar contam para o total acumulado. Os “Hearts” de bônus da oferta “100% MORE” ou de outras promoções não contam.
3. Compras do passe mensal não contam.
4. Cada recompensa só pode ser resgatada uma vez.`,
    button: 'Entendi',
  },
  watchAds: 'Ver Anúncios',
  eventDuration: 'Duração do evento: %{range}',
  bigMore: 'OFERTÃO %{rate}',
  topUpEvent: 'Evento de Recarga Acumulada',
  totalTopUp: 'Próximo prêmio em',
  claimBtn: 'Resgatar',
} satisfies Namespace<'pay'>;
