/*
 * Supplies the Italian texts of a creator's weekly report: six metrics, a radar chart, top
 * characters and trending newcomers. Each metric pairs a translated label and description with a
 * key equal to its property name, which should stay untranslated. The popup texts explain how the
 * figures are calculated and shortened, so they have to agree with the code that produces them.
 */
import type { Namespace } from '../texts';

/**
 * The growth formula in content5 divides the change by the average of both weeks: 30 new against
 * 10 gives 2 × 20 ÷ 40 = 1, or 100%. With nonnegative counts it stays between −200% and 200%, and
 * two zero weeks leave it undefined. The number rules describe three bands: 99 appears exactly,
 * 100 becomes "99+" and 1000 becomes "999+". overRate has no percent sign of its own, so %{rate}
 * must bring one if it is wanted. The \n in notrending and content3 are real line breaks.
 */
export default {
  chats: { label: 'Chat', key: 'chats', desc: 'Numero di nuove chat del personaggio' },
  chars: { label: 'Personaggi', key: 'chars', desc: 'Numero di nuovi personaggi creati' },
  views: {
    label: 'Visite',
    key: 'views',
    desc: 'Numero di nuove visualizzazioni del personaggio nelle varie pagine',
  },
  users: {
    label: 'Utenti',
    key: 'users',
    desc: 'Numero di nuovi utenti che hanno iniziato a chattare con i tuoi personaggi',
  },
  follower: { label: 'Follower', key: 'follower', desc: 'Numero di nuovi follower' },
  favorites: { label: 'Preferiti', key: 'favorites', desc: 'Numero di nuove aggiunte ai preferiti' },
  overviewPopup: {
    title: 'Panoramica',
    content1:
      "Questa pagina mostra la crescita e la posizione nella classifica globale delle tue sei metriche principali nell'ultima settimana.",
    label1: 'Definizione delle metriche',
    content2: `1. Follower: i nuovi follower che hai ottenuto.
2. Chat: i nuovi messaggi nelle chat con i tuoi personaggi.
3. Personaggi: i nuovi personaggi che hai creato.
4. Visite: quante volte i tuoi personaggi sono stati mostrati in tutte le pagine.
5. Utenti: i nuovi utenti che hanno iniziato a chattare con i tuoi personaggi. Ogni utente conta una sola volta.
6. Preferiti: quante volte i tuoi personaggi sono stati aggiunti ai preferiti.`,
    label2: 'Grafico radar',
    content3: "Il grafico è diviso in quattro livelli, dall'interno verso l'esterno: 0%, 50%, 75% e 99%.\n",
    content4: `1. L'area rosa chiaro è la media di tutti gli utenti.
2. I punti rosa scuro indicano la tua posizione. Più sono esterni, meglio è.`,
    label3: 'Calcolo del tasso di crescita',
    content5: `La percentuale in basso indica la crescita rispetto alla settimana scorsa:
    2 × (Nuovi di questa settimana − Nuovi della settimana scorsa) ÷ (|Nuovi di questa settimana| + |Nuovi della settimana scorsa|)`,
  },
  top3CharactersPopup: {
    title: 'Top 3 Personaggi',
    content1:
      'Questa sezione mostra i tuoi tre personaggi con il miglior totale di chat e preferiti e quanto sono cresciuti di recente.',
    label1: 'Regole della classifica',
    content2: `1. La classifica si basa sul totale delle chat e dei preferiti.
2. La freccia accanto a un numero indica di quanto è salito o sceso in questo periodo.`,
    label2: 'Come leggere i numeri',
    content3: `1. Meno di 100: compare il numero esatto.
2. 100 – 999: compare "99+".
3. 1000 o più: compare "999+".`,
  },
  trendingCharactersPopup: {
    title: 'Personaggi in tendenza',
    content1: 'Questa sezione mostra il tuo esordiente di maggior successo.',
    label1: 'Requisiti',
    content2: 'Il tuo miglior personaggio pubblico creato in questo periodo.',
    label2: 'Criterio di classifica',
    content3: 'Soprattutto il numero di nuove chat.',
    label3: 'Dati mostrati',
    content4: `1. Chat: il numero di nuove chat in questo periodo.
2. Top: la posizione del personaggio tra tutti i nuovi personaggi pubblici. Più la percentuale è bassa, meglio è.`,
  },
  weeklyReport: 'Report settimanale',
  overview: 'Panoramica',
  average: 'Media',
  yourData: 'I tuoi dati',
  overRate: 'Utenti superati: %{rate}',
  top3Characters: 'Top %{rankNum} Caratteri',
  trendingCharacters: 'Caratteri in tendenza',
  notrending: 'Nessun personaggio in tendenza questa settimana.\nContinua a creare!',
} satisfies Namespace<'creatorPoster'>;
