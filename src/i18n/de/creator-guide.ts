/*
 * German guidelines for creators as one Markdown text. It asks for original work, respect for
 * rights, protection of minors and no discrimination, then says how violations are handled and
 * reported.
 */
import type { Namespace } from '../texts';

/**
 * The blank line above '---' matters: directly below a paragraph, the dashes would turn that
 * paragraph into a heading instead of drawing a rule. The last section names the menu entry
 * 'Melden' and the '⋯' symbol, so it has to follow the wording of the chat screen. Two stars that
 * are not parsed as bold fail the catalogue test.
 */
export default {
  pageTitle: 'Richtlinien für Ersteller',
  content: `Liebe Erstellerinnen und Ersteller,

danke, dass Sie Ihre Charaktere auf Kivotalk zum Leben erwecken! Wir wünschen uns einen kreativen, positiven und sicheren Ort für alle.
Damit das so bleibt, prüfen wir Charaktere nach den folgenden Richtlinien.

## I. Anforderungen an eigene Inhalte

Alles an Ihrem Charakter muss Ihr eigenes Werk sein: Bilder, Hintergrund, Geschichte und Persönlichkeit.
Bitte veröffentlichen Sie keine Charaktere, die erkennbar aus Filmen, Serien, Animationen, Romanen oder Spielen stammen, und verwenden Sie Bilder realer Personen nicht auf eine Weise, die deren Rechte verletzt.

## II. Schutz des geistigen Eigentums

Kopieren oder verwenden Sie fremde Werke nicht ohne Erlaubnis. Bestätigt sich ein Verstoß, gehen wir nach den Regeln unserer Plattform dagegen vor.

## III. Sichere Inhalte & Jugendschutz

Explizite oder anstößige sexuelle Inhalte sind nicht erlaubt. Veröffentlichen Sie niemals etwas, das Minderjährige in unangemessenen Situationen zeigt, sie daran beteiligt oder dies andeutet oder nahelegt.

## IV. Respekt & Schutz vor Diskriminierung

Diskriminierung, Hass und Beleidigungen haben hier keinen Platz. Stellen Sie Länder, Regionen, ethnische Gruppen und deren Geschichte nicht respektlos dar.

---

Wir prüfen die Inhalte auf unserer Plattform. Verstößt ein Charakter gegen diese Richtlinien, können wir ihn entfernen, Funktionen des Kontos einschränken oder andere Maßnahmen ergreifen.

## So können Sie helfen

Ist Ihnen ein Charakter oder Inhalt aufgefallen, der gegen diese Richtlinien verstoßen könnte? Bitte melden Sie ihn uns. Jede Meldung trägt dazu bei, dass Kivotalk sicher bleibt.

### So melden Sie einen Verstoß:

Öffnen Sie den Chat mit dem Charakter, tippen Sie oben rechts auf „⋯“ und wählen Sie „Melden“.
`,
} satisfies Namespace<'creatorGuide'>;
