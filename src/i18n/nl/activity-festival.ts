/*
 * Supplies the Dutch texts of a Valentine event in which a character answers an interview: its
 * rules, the choice of character and the interview's headings.
 */
import type { Namespace } from '../texts';

/**
 * `activityActive` names the condition for viewing, a chat with at least one character, and
 * `activityEnd` is for after the event. The rules spell out the event period as plain text, so a
 * change of period has to be made by hand.
 */
export default {
  rules: {
    title: 'Speciaal Valentijnsevenement',
    content: `Wat zou je favoriete personage zeggen in een valentijnsinterview met tien vragen, recht uit het hart beantwoord?

1. Looptijd: 13.02 – 25.02. Tijdens het evenement kan iedere gebruiker het interview van één personage gratis bekijken.
2. Een interview dat je hebt bekeken, blijft bewaard. Kies hetzelfde personage om het opnieuw te zien.
3. Na het evenement kun je geen nieuwe interviews meer ontgrendelen, maar je ontgrendelde interviews kun je blijven bekijken.`,
    button: 'Begrepen',
  },
  pageTitle: 'Straatinterview voor Valentijn',
  interviewee: 'Geïnterviewde',
  view: 'Bekijken',
  activityActive: 'Chat met minstens 1 personage om het interview te bekijken.',
  activityEnd: 'Dit evenement is afgelopen. Tot het volgende!',
  interviewTime: 'Tijdstip:',
  interviewLocation: 'Locatie:',
  interviewInterviewee: 'Geïnterviewde:',
  selectCharacter: 'Kies een personage',
  confirmBtn: 'Bevestigen',
  afterword: 'Nawoord',
} satisfies Namespace<'activityFestival'>;
