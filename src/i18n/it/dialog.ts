/*
 * Holds the Italian wording of the app's dialogs, one nested object per dialog, from subscription
 * prompts and chat deletion to codes, hearts and age limits. Nothing runs here: the default export
 * is a plain object, and the type import disappears at compile time. The satisfies check at the
 * end compares the object with the 'dialog' namespace, so a key that departs from that shape fails
 * type checking while the inferred type stays exact. Some sentences are split over several labels
 * and some facts recur in two dialogs, so changing one string can call for changing another.
 */
import type { Namespace } from '../texts';

export default {
  appStore: {
    title: 'Ti piace Kivotalk?',
    subTitle: 'La tua opinione è importante per noi!',
    giveFeedback: 'Lascia un feedback',
    rate5Stars: 'Dai 5 stelle',
  },
  picker: { button1: 'Annulla', button2: 'Conferma' },
  newVersion: { button1: 'Aggiorna ora', button2: 'Più tardi' },
  chatBrank: {
    title: 'Vuoi iniziare una nuova chat?',
    label1: 'La cronologia di un personaggio è limitata a 3 conversazioni. Per sbloccarne altre, passa a',
    label2: "l'abbonamento Kivotalk Pro e Ultra",
    label3: '. Clicca sul pulsante qui sotto per scoprire le opzioni di abbonamento.',
    button1: 'No, grazie',
    button2: 'Migliora il piano',
    label4: 'La cronologia di un personaggio è limitata a 3 conversazioni.',
    button3: 'Ho capito',
  },
  chatContext: {
    title: 'Per gli utenti Pro e Ultra',
    label1: 'Solo ',
    label2: 'gli utenti con abbonamento Kivotalk Pro e Ultra',
    label3:
      ' possono utilizzare questa funzione. Puoi cliccare sul pulsante qui sotto per vedere il tuo abbonamento.',
    button1: 'No, grazie',
    button2: 'Migliora il piano',
  },
  chatHistoryDelete: {
    title: 'Elimina cronologia chat',
    label1:
      "Con l'eliminazione, i ricordi, l'affinità e la cronologia andranno persi. Sei sicuro di voler eliminare questi messaggi?",
    button1: 'No',
    button2: 'Elimina',
  },
  chatSettings: {
    title: 'Lunghezza delle risposte e memoria',
    label1: 'Lunghezza massima della risposta',
    label2:
      "È la lunghezza massima di una risposta dell'IA. Con un limite più alto, l'IA può raccontarti di più in un solo messaggio.",
    label3: 'Memoria massima',
    label4:
      "Indica quanta parte della conversazione l'IA riesce a ricordare. Con più memoria, l'IA può riprendere anche i messaggi meno recenti.",
  },
  deleteAccount: {
    title: 'Sei sicuro?',
    label1: 'Questa azione non può essere annullata.',
    label2: 'Perderai tutti i dati del tuo account, compresi personaggi, cronologia chat, follower, ecc.',
    label3: 'Per confermare, inserisci il tuo ID utente (puoi copiarlo da Impostazioni Account)',
    label4: "Nota: dopo l'eliminazione, lo stesso account non potrà essere registrato di nuovo per 7 giorni.",
    button1: 'Annulla',
    button2: 'Elimina account',
    placeholder: 'Il tuo ID utente',
    errorToast1: 'Per favore inserisci il tuo ID utente',
  },
  inviteCode: {
    title: "Inserisci il codice d'invito",
    label1: "Inserisci il codice d'invito che hai ricevuto.",
    label2: 'Ogni utente può essere invitato una sola volta.',
    button1: 'Conferma',
  },
  chatReset: {
    title: 'Reimposta la chat',
    label1:
      "Reimpostando la chat, tutti i ricordi, l'affinità e la cronologia verranno eliminati e la tua persona tornerà quella predefinita. Sei sicuro di voler reimpostare la chat?",
    button1: 'No',
    button2: 'Reimposta',
  },
  chatModal1: {
    title: 'Hai finito i cuori.',
    label1: '',
    label2:
      'Accedi domani per la ricompensa giornaliera gratuita, oppure acquista altri cuori per continuare a chattare.',
    button1: 'Ottieni più cuori',
    button2: 'Vedi la ricompensa del giorno',
  },
  chatModal: {
    title: 'Hai finito i cuori 😭',
    label1: 'Vieni a prenderne di nuovi! ✨',
    button1: 'Ottieni più cuori',
  },
  affinity: {
    affinity: '❤️‍🔥Affinità',
    beta: 'Beta',
    label: "Le tue parole cambieranno l'umore del personaggio e il suo affetto per te",
    chatButton: 'Fatto',
    label2: '❤️Affinità',
    label3: 'Il personaggio reagirà alle tue parole con delle emoji, in base al suo umore',
    label4: 'Piacere di conoscerti',
  },
  messageEdit: { button1: 'Annulla', button2: 'Modifica' },
  mentionPopup: {
    button: 'Conferma',
    label1: 'Chi vuoi menzionare con @?',
    label2: 'Chi menzioni con @ risponderà di sicuro al tuo post.',
  },
  checkAgeModal: {
    button: 'Conferma',
    title11: 'Avviso sui contenuti',
    label11:
      'Alcuni contenuti possono essere espliciti e sono riservati agli adulti. Non sono adatti a chi ha meno di 18 anni.',
    title22: 'Avviso sui contenuti limitati',
    label22: 'Alcune funzioni e alcuni contenuti non sono disponibili per te a causa dei limiti di età.',
    label33: 'Questo ci aiuta a proteggere gli utenti con meno di 18 anni.',
    label44: 'Ho già compiuto 18 anni',
    label55: 'Continuando a usare Kivotalk, accetti i',
    label66: 'Termini e condizioni',
    label77: 'No, ho già compiuto 18 anni',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Avviso sulla registrazione',
    label1:
      'Il tuo account precedente è stato eliminato. Per favore attendi 7 giorni prima di registrarti di nuovo.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Inserisci il codice regalo',
    label1:
      'Inserisci il codice regalo che hai ricevuto. Seguici su {{link_discord}} o {{link_x}} per ottenere altri codici.',
    label2: 'Ogni codice regalo può essere riscattato una sola volta per utente.',
    button1: 'Conferma',
  },
} satisfies Namespace<'dialog'>;
