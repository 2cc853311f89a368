/*
 * Holds the Dutch wording for the app's dialogs, one nested object per dialog, checked at compile
 * time against the dialog namespace. It is plain data: whoever reads these keys picks the dialog,
 * joins the sentence fragments and fills the tokens. Some sentences are cut into numbered labels
 * that only make sense in sequence. The satisfies check leaves the object's own inferred type in
 * place, so importers still see its exact keys. Button numbers carry no fixed role: button1
 * declines in chatHistoryDelete but confirms in inviteCode, so read the text before wiring or
 * swapping one.
 */
import type { Namespace } from '../texts';

/**
 * In chatContext three labels form one sentence: "Alleen", "Kivotalk Pro en Ultra abonnement", "
 * geeft toegang tot deze functies." The no-break space ending label1 and the plain space opening
 * label3 are the word gaps; trim either and words run together. Limits are written into the text,
 * so a changed rule means editing each copy: 3 conversations in chatBrank.label1 and label4, 7
 * days in deleteAccount.label4 and regsiterLimit.label1, 18 years in several checkAgeModal labels.
 * giftCode.label1 uses the double-brace tokens link_discord and link_x, whose names must survive
 * rewording unchanged.
 */
export default {
  appStore: {
    title: 'Bevalt Kivotalk je?',
    subTitle: 'Je mening is belangrijk voor ons!',
    giveFeedback: 'Feedback Geven',
    rate5Stars: '5 Sterren Geven',
  },
  picker: { button1: 'Annuleren', button2: 'Bevestigen' },
  newVersion: { button1: 'Nu Updaten', button2: 'Later' },
  chatBrank: {
    title: 'Wil je een nieuw gesprek starten?',
    label1:
      'De geschiedenis van een personage is beperkt tot 3 gesprekken. Ontgrendel er meer en upgrade naar',
    label2: 'een Kivotalk Pro- of Ultra-abonnement',
    label3: '. Tik op de knop hieronder om de abonnementen te bekijken.',
    button1: 'Nee, bedankt',
    button2: 'Upgrade Plan',
    label4: 'De geschiedenis van een personage is beperkt tot 3 gesprekken.',
    button3: 'Begrepen',
  },
  chatContext: {
    title: 'Voor Pro- en Ultra-Gebruikers',
    label1: 'Alleen\u00a0',
    label2: 'Kivotalk Pro en Ultra abonnement',
    label3: ' geeft toegang tot deze functies. Tik op de knop hieronder om je abonnement te bekijken.',
    button1: 'Nee, bedankt',
    button2: 'Upgrade Plan',
  },
  chatHistoryDelete: {
    title: 'Chatgeschiedenis Verwijderen',
    label1:
      'Na het verwijderen gaan de herinneringen, de affiniteit en de geschiedenis verloren. Weet je zeker dat je deze berichten wilt verwijderen?',
    button1: 'Nee',
    button2: 'Verwijderen',
  },
  chatSettings: {
    title: 'Antwoordlengte en Geheugen',
    label1: 'Maximale Antwoordlengte',
    label2:
      'Dit is de lengte van het langste antwoord dat de AI kan schrijven. Met een hogere limiet kan de AI je in één bericht meer vertellen.',
    label3: 'Maximale Antwoordlengte',
    label4:
      'Dit bepaalt hoeveel de AI van jullie eerdere gesprek onthoudt. Met meer geheugen kan de AI terugkomen op oudere berichten.',
  },
  deleteAccount: {
    title: 'Weet je het zeker?',
    label1: 'Dit kan niet ongedaan worden gemaakt.',
    label2: 'Je verliest al je accountgegevens, waaronder personages, chatgeschiedenis, volgers enz.',
    label3: 'Voer ter bevestiging je gebruikers-ID in (je kunt deze kopiëren in de Accountinstellingen)',
    label4: 'Let op: na het verwijderen kun je hetzelfde account 7 dagen lang niet opnieuw registreren.',
    button1: 'Annuleren',
    button2: 'Account Verwijderen',
    placeholder: 'Je Gebruikers-ID',
    errorToast1: 'Voer je gebruikers-ID in',
  },
  inviteCode: {
    title: 'Voer Uitnodigingscode In',
    label1: 'Voer de uitnodigingscode in die je hebt ontvangen.',
    label2: 'Elke gebruiker kan maar één keer worden uitgenodigd.',
    button1: 'Bevestigen',
  },
  chatReset: {
    title: 'Gesprek Resetten',
    label1:
      'Na het resetten worden alle herinneringen, de affiniteit en de geschiedenis verwijderd en gaat je personage terug naar de standaardinstellingen. Weet je zeker dat je het gesprek wilt resetten?',
    button1: 'Nee',
    button2: 'Resetten',
  },
  chatModal1: {
    title: 'Je harten zijn op.',
    label1: '',
    label2: 'Log morgen in voor de gratis dagelijkse beloning, of koop meer om door te gaan met chatten.',
    button1: 'Meer harten krijgen',
    button2: 'Dagelijkse Beloning Controleren',
  },
  chatModal: {
    title: 'Je harten zijn op 😭',
    label1: 'Log morgen in voor de gratis dagelijkse beloning, of koop meer om door te gaan met chatten! ✨',
    button1: 'Meer harten krijgen',
  },
  affinity: {
    affinity: '❤️‍🔥Affiniteit',
    beta: 'Beta',
    label: 'Je woorden beïnvloeden de stemming van het personage en de genegenheid voor jou',
    chatButton: 'Klaar',
    label2: '❤️Affiniteit',
    label3: "Het personage reageert op je woorden met emoji's die bij de stemming passen",
    label4: 'Leuk je te ontmoeten',
  },
  messageEdit: { button1: 'Annuleren', button2: 'Bewerken' },
  mentionPopup: {
    button: 'Bevestigen',
    label1: 'Wie wil je met @ noemen?',
    label2: 'Wie je met @ noemt, reageert zeker op je bericht.',
  },
  checkAgeModal: {
    button: 'Bevestigen',
    title11: 'Inhoudswaarschuwing',
    label11:
      'Sommige inhoud kan expliciet zijn en is alleen bedoeld voor volwassenen. Deze is niet geschikt als je jonger bent dan 18.',
    title22: 'Beperkte Inhoud',
    label22: 'Vanwege leeftijdsbeperkingen zijn sommige functies en inhoud niet voor jou beschikbaar.',
    label33: 'Zo beschermen we gebruikers onder de 18.',
    label44: 'Ik ben al 18 jaar of ouder',
    label55: 'Door door te gaan, ga je akkoord met de',
    label66: 'Gebruiksvoorwaarden van Kivotalk',
    label77: 'Nee, ik ben al 18 jaar of ouder',
    label88: '(EULA)\u00a0',
  },
  regsiterLimit: {
    title: 'Over Je Registratie',
    label1: 'Je vorige account is verwijderd. Wacht 7 dagen voordat je je opnieuw registreert.',
    button1: 'OK',
  },
  giftCode: {
    title: 'Voer cadeaucode in',
    label1:
      'Voer de cadeaucode in die je hebt ontvangen. Volg ons op {{link_discord}} of {{link_x}} voor meer codes.',
    label2: 'Elke cadeaucode kan maar één keer per gebruiker worden ingewisseld.',
    button1: 'Bevestigen',
  },
} satisfies Namespace<'dialog'>;
