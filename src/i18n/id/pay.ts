/*
 * Indonesian payment texts: purchase failures, pending orders and the cumulative top-up event.
 * Pending states are kept apart because they ask for opposite things from the user.
 */
import type { Namespace } from '../texts';

/**
 * `heartsWillFollow` tells the user not to pay again, while `paymentOpen` says payment is still
 * due. Under the event rules, 100 hearts bought with a 100% bonus count as 100, not 200. The event
 * period is typed into `rules.content`, whereas `eventDuration` takes `%{range}`, so keep both in
 * agreement.
 */
export default {
  billingUnavailable: {
    title: 'Pembelian tidak tersedia',
    content: 'Silakan perbarui Google Play Store Anda ke versi terbaru, lalu coba lagi.',
  },
  iapNotAvailable: {
    title: 'Pembelian gagal',
    content: 'Silakan periksa jaringan atau pengaturan perangkat Anda.',
  },
  heartsWillFollow: {
    title: 'Pembayaran diterima',
    content: 'Hati akan ditambahkan begitu pembayaran dikonfirmasi. Anda tidak perlu membayar lagi.',
  },
  paymentOpen: {
    title: 'Pembayaran belum selesai',
    content: 'Pesanan ini belum dibayar. Hati akan ditambahkan setelah pembayaran dilakukan.',
  },
  waitsForAnotherAccount: 'Paket ini sedang menunggu akun lain di perangkat ini. Silakan pilih paket lain.',
  rules: {
    title: 'Aturan Event Top-Up Kumulatif',
    content: `1. Periode event: 13 Februari 2026 – 25 Februari 2026.
2. Hanya "Hearts" yang benar-benar Anda beli yang dihitung dalam total kumulatif. Bonus "Hearts" dari penawaran "100% MORE" atau promosi lain tidak dihitung.
3. Pembelian paket bulanan tidak dihitung.
4. Setiap hadiah hanya dapat diklaim satu kali.`,
    button: 'Mengerti',
  },
  watchAds: 'Tonton iklan',
  eventDuration: 'Periode Event:%{range}',
  bigMore: 'OBRAL %{rate}',
  topUpEvent: 'Event Top-Up Kumulatif',
  totalTopUp: 'Ke hadiah berikutnya',
  claimBtn: 'Klaim',
} satisfies Namespace<'pay'>;
