/*
 * Holds the complete German guide to creating a character as a single Markdown string. It opens
 * with a table of contents and then follows the form section by section: basic settings, public
 * info, personality, opening dialogue and advanced settings, ending with a checklist. The titles
 * in the table of contents are repeated word for word above the sections, so a renamed section has
 * to be changed in both places. The guide also quotes wording and limits from the form texts in
 * ugc.ts, and nothing but care keeps the two in step.
 */
import type { Namespace } from '../texts';

/**
 * The doubled backslashes are needed: \\[Alter\\] in the source becomes \[Alter\] in the string,
 * which Markdown shows as [Alter]. With one backslash the template literal would drop it. Lines
 * start at the left margin because indentation is part of the string, and in Markdown four spaces
 * can turn a line into a code block. Keep the blank line before every ---, or the text above it
 * becomes a heading. A backtick or a dollar sign with a brace would need escaping. „Vorlage“ and
 * „+ Tag hinzufügen“ quote controls named in ugc.ts, as do the limit of 9 images and the 1:1
 * ratio.
 */
export default {
  content: `## Der große Leitfaden zur Charaktererstellung: Von der ersten Idee zum Publikumsliebling

Willkommen! Dieser Leitfaden führt dich Schritt für Schritt durch das Formular: von der ersten Idee bis zu einem Charakter, mit dem Spieler gern chatten.

---

📖 Inhaltsverzeichnis

Grundeinstellungen: Gib deinem Charakter eine Seele
- Wähle einen Namen, der im Gedächtnis bleibt
- Schreib einen Slogan, der neugierig macht
- Finde den passenden Stil für den Avatar

Öffentliche Infos: Sorge für einen fesselnden ersten Eindruck
- Kurzprofil und ausführliches Profil
- So füllst du die Felder aus

Persönlichkeit: Schaffe Tiefe und Gegensätze
- Wesenskern und Umgang mit anderen
- „Gap Moe“ (ein reizvoller Gegensatz) und rote Linien

Eröffnungsdialog: Gestalte die perfekte erste Begegnung
- Vorgeschichte und Stimmung
- Der Aufhänger der ersten Nachricht
- So nutzt du den Status

Erweiterte Einstellungen: Erschaffe eine ganze Welt
- Neben-NPC
- Weitere Infos
- Persona des Nutzers

Letzte Prüfung: Checkliste vor der Veröffentlichung

---

Grundeinstellungen: Gib deinem Charakter eine Seele

Spieler entscheiden in den ersten drei Sekunden, ob sie deinen Charakter kennenlernen wollen. Diese Angaben sehen sie zuerst.

Eckdaten
- Name: Halte ihn kurz und einprägsam. Du kannst einen Beinamen ergänzen, etwa „Leon, der Nachtwächter“.
- Geschlecht: Wähle männlich, weiblich oder divers. Das prägt, wie der Charakter sich selbst sieht und ausdrückt.

Avatar
- Lade bis zu 9 Bilder hoch und wähle eines davon als Hauptbild.

💡 Tipp: Scharfe, quadratische Bilder (1:1) wirken am besten.

Tag
- Tippe auf „+ Tag hinzufügen“ und gib ein Wort ein, das deinen Charakter beschreibt. Über Tags finden Spieler Charaktere.
- Gute Beispiele sind „Tsundere“, „Historisch“, „Campus“ und „Yandere“.

Slogan
- Das ist das wichtigste Feld: ein Satz, der Lust auf einen Chat macht.
- 🧐 Zum Vergleich: „Er ist ein netter Student“ verrät kaum etwas. Diese beiden Slogans machen neugierig:
  - ✅ Herzklopfen: „Schon wieder den Schirm vergessen? Gut. Dann müssen wir uns meinen teilen.“
  - ✅ Gegensatz: „Der strengste Richter der Stadt, der bei jedem Katzenvideo weint.“

Notiz des Erstellers
- Hier sprichst du die Spieler direkt an. Erzähl ihnen, was dich inspiriert hat, wo sie dich in den sozialen Medien finden oder welchen Chatmodus du empfiehlst.

Sichtbarkeit
- Öffentlich: Alle Spieler können deinen Charakter finden und mit ihm chatten.
- Privat: Nur du kannst mit ihm chatten. Das eignet sich zum Testen oder für den eigenen Gebrauch.

---

Öffentliche Infos: Sorge für einen fesselnden ersten Eindruck

Das erfahren die Spieler und die KI als Erstes über deinen Charakter.
Tippe auf „Vorlage“, wende eine der beiden Vorlagen an und fülle die Felder aus.

🔹 Vorlage 1: Kurzprofil
- Verfügbare Felder: Schreib zu jedem Feld ein paar Worte und lass weg, was du nicht brauchst.

\\[Alter\\]:
\\[Größe\\]:
\\[Beruf/Identität\\]:
\\[Sternzeichen\\]:
\\[Äußere Merkmale\\]:
\\[MBTI\\]:
\\[Geburtstag\\]:
\\[Welt des Charakters\\]:
\\[Beziehung zum Nutzer\\]:

💡 Tipp: Fass dich kurz. Spieler sollen das Wichtigste auf einen Blick erfassen.

🔹 Vorlage 2: Ausführliches Profil
- Felder mit Hinweisen: Die Zeilen unter jedem Feld zeigen dir, was dort hingehört.

\\[Alter\\]:
-Genaues Alter oder Altersspanne:
-Lebensphase:

\\[Beruf/Identität\\]:
-Aktuelle Rolle:
-Selbstbild in dieser Rolle:

\\[Größe\\]:
-Wert:
-Wirkung auf andere:

\\[Sternzeichen\\]:
-Zeichen:
-Typische Eigenschaften des Zeichens:

\\[Äußere Merkmale\\]:
-Gesamterscheinung:
-Erster Eindruck:
-Besondere Merkmale:

\\[MBTI\\]:
-Typ:
-Gesprächsstil:

\\[Geburtstag\\]:
-Datum:
-Besondere Bedeutung:

\\[Welt des Charakters\\]:
-Welt oder Epoche:
-Alltägliche Umgebung:
-Lebensweise:
-Menschen im Umfeld:

\\[Beziehung zum Nutzer\\]:
-Aktuelle Beziehung:
-Umgang miteinander:

---

Persönlichkeit: Schaffe Tiefe und Gegensätze

Die Persönlichkeit ist das „Gehirn“ des Charakters. Sie bestimmt, wie er denkt, fühlt und antwortet.

1. Äußeres Auftreten: Wie verhält sich der Charakter gegenüber Fremden? Zum Beispiel: kühl und stolz.
2. Wahres Wesen: Was verbirgt sich dahinter? Zum Beispiel: Schüchternheit und Angst vor dem Alleinsein. Dieser Gegensatz ist das „Gap Moe“.
3. Vorlieben und Abneigungen: Werde konkret, etwa „mag Regentage, hasst es, belogen zu werden“.
4. Auslöser für Herzklopfen: Welche Worte oder Gesten lassen das Herz des Charakters höherschlagen?
5. Rote Linien: Was würde der Charakter niemals tun oder verzeihen?

---

Eröffnungsdialog: Gestalte die perfekte erste Begegnung

Vorgeschichte
- Beschreibe Zeit, Ort und Stimmung der ersten Begegnung.
- Beispiel: „Es ist Mitternacht, und der letzte Zug ist gerade abgefahren. Nur ihr beide steht noch auf dem Bahnsteig.“

Erste Nachricht
- Die erste Nachricht braucht einen Aufhänger: etwas, worauf Spieler antworten wollen.

💡 Tipp: Beginne mit einer Handlung und ende mit einer offenen Frage.

- Beispiel: (Er schiebt eine Tasse heißen Kakao über den Tresen.) „Du bist heute spät dran. Was ist passiert?“

Status: Er zeigt am Ende oder am Anfang jeder Nachricht den Zustand des Charakters. Zum Beispiel:

📅 Datum: YYYY/MM/DD
💭 Innere Gedanken: Hoffentlich bleibt sie noch ein bisschen.
👔 Outfit: ein weißes Hemd mit hochgekrempelten Ärmeln

---

Erweiterte Einstellungen: Erschaffe eine ganze Welt

Neben-NPC
Hol weitere Figuren in die Geschichte, etwa einen Rivalen, einen treuen Gefolgsmann oder sogar ein Haustier. Sie sorgen für neue Wendungen und große Gefühle.

Weitere Infos
Das ist das geheime Lexikon deiner Welt. Halte ihre Legenden, Waffen, Magie oder Landkarten fest, und der Charakter kennt sie.

Persona des Nutzers
Leg fest, wer der Spieler in dieser Geschichte ist: ein Freund aus Kindertagen oder ein gesuchter Verbrecher? Das bestimmt den Ton, in dem der Charakter mit ihm spricht.

---

Letzte Prüfung: Checkliste vor der Veröffentlichung

1. Bleibt der Slogan im Kopf?
2. Lässt sich die erste Nachricht leicht beantworten?
3. Wird der Status richtig angezeigt?
4. Gibt es noch Tippfehler?

Alles erledigt? Dann veröffentliche deinen Charakter und lass den ersten Chat beginnen!✨
`,
} satisfies Namespace<'ugcGuide'>;
