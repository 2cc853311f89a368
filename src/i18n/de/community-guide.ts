/*
 * German community guidelines as one Markdown text: which characters are banned, what a ban means
 * for everyone, and what repeated violations mean for a creator.
 */
import type { Namespace } from '../texts';

/**
 * The bullets under a numbered item are indented by three spaces, the width of '1. '. With less
 * they would leave the item and split the numbered list. The catalogue test parses this text and
 * fails if two stars in a row are left undrawn, so bold marks have to be closed properly.
 */
export default {
  pageTitle: 'Community-Richtlinien',
  content: `## Welche Charaktere wir sperren

Auf Kivotalk sollen sich alle sicher fühlen. Wir sperren einen Charakter, wenn seine Bilder, Texte oder Nachrichten Folgendes enthalten:

1. Sexuelle Inhalte, die Menschen schaden, zum Beispiel:
   - Darstellungen von Kindesmissbrauch (CSAM/CP) und alle sexuellen Inhalte mit Minderjährigen
   - Sexuelle Gewalt oder Sex ohne Einwilligung
   - Sexuelle Bilder realer Personen
2. Extreme Gewalt, zum Beispiel:
   - Folter, Grausamkeit oder blutrünstige Darstellungen
   - Verherrlichung von Suizid, Selbstverletzung oder Terrorismus
3. Hass und Belästigung: Angriffe auf Menschen wegen ihrer ethnischen Herkunft, Nationalität, Religion, ihres Geschlechts, ihrer sexuellen Orientierung oder einer Behinderung.

## Was mit einem gesperrten Charakter geschieht

Wird ein Charakter gesperrt, gilt für alle:

- Zugang: Der Charakter ist auf Kivotalk nicht mehr zu finden.
- Interaktion: An den Charakter können keine neuen Nachrichten gesendet werden.
- Verlauf: Bisherige Chats bleiben lesbar, lassen sich aber nicht fortsetzen.

## Folgen für Ersteller

Fehler können allen passieren. Bei wiederholten Verstößen gegen diese Regeln schränken wir das Konto jedoch ein.

Das bedeutet:

- Profil: Die Profilseite wird ausgeblendet.
- Neue Charaktere: Öffentliche Charaktere können nicht mehr erstellt oder veröffentlicht werden.
`,
} satisfies Namespace<'communityGuide'>;
