/*
 * Holds the Dutch guide to making a character as one long Markdown string under a single key,
 * checked against the 'ugcGuide' namespace. The text follows the order of the creation form: basic
 * settings, public info, personality, opening dialogue and advanced settings, then closes with a
 * checklist. Its table of contents is plain text without links, so a renamed or moved section has
 * to be changed there by hand as well. The guide quotes labels and limits that the Dutch 'ugc'
 * texts also hold, and nothing in the types ties the two together.
 */
import type { Namespace } from '../texts';

/**
 * The double backslash in \\[Leeftijd\\] is needed because a template literal turns \\ into one
 * backslash; Markdown then receives \[ and prints a plain bracket instead of reading link syntax.
 * Keep the blank line above each ---, because a line of text directly above it would become a
 * heading rather than stand over a divider. Lines start at the left margin since any indentation
 * would become part of the string. When form wording changes, update the quoted names here too,
 * such as '+ Tag toevoegen', 'Sjabloon' and the limit of 9 images. Backticks or ${ inside the text
 * would need escaping.
 */
export default {
  content: `## De complete gids voor het maken van personages: van niets naar een populair personage

Welkom, maker! Deze gids loodst je stap voor stap door het formulier: van het eerste idee tot een personage waar spelers graag mee chatten.

---

📖 Inhoudsopgave

Basisinstellingen: de ziel van je personage
- Kies een naam die spelers onthouden
- Schrijf een slogan die nieuwsgierig maakt
- Vind de juiste stijl voor de avatar

Openbare info: een boeiende eerste indruk
- Basisprofiel en gedetailleerd profiel
- Zo vul je de velden in

Persoonlijkheid: diepgang en contrast
- De kern van de persoonlijkheid en de omgang met anderen
- 'Gap Moe' (een charmant contrast) en grenzen

Openingsdialoog: de perfecte eerste ontmoeting
- Achtergrondverhaal en sfeer
- Een eerste bericht dat prikkelt
- Zo gebruik je de status

Geavanceerde instellingen: een complete wereld bouwen
- Ondersteunende NPC
- Andere info
- Persona van de gebruiker

Laatste controle: checklist voordat je publiceert

---

Basisinstellingen: de ziel van je personage

Spelers beslissen in de eerste drie seconden of ze je personage willen ontmoeten. Deze instellingen zien ze als eerste.

Basisgegevens
- Naam: Houd hem kort en makkelijk te onthouden. Je kunt er een titel aan toevoegen, zoals 'Leon, de nachtwaker'.
- Geslacht: Kies man, vrouw of anders. Dit bepaalt hoe het personage zichzelf ziet en zich uitdrukt.

Avatar
- Upload maximaal 9 afbeeldingen en kies er één als hoofdafbeelding.

💡 Tip: Scherpe, vierkante afbeeldingen (1:1) komen het best tot hun recht.

Tag
- Tik op "+ Tag toevoegen" en voer een woord in dat je personage beschrijft. Spelers vinden personages via hun tags.
- Goede voorbeelden zijn 'Tsundere', 'Historisch', 'Campus' en 'Yandere'.

Slogan
- Dit is het belangrijkste veld: één zin waardoor spelers meteen willen chatten.
- 🧐 Vergelijk: "Hij is een aardige student" zegt spelers weinig. Deze twee slogans maken wél nieuwsgierig:
  - ✅ Vlinders in de buik: "Alweer je paraplu vergeten? Mooi. Dan moeten we de mijne delen."
  - ✅ Contrast: "De strengste rechter van de stad, die bij elk kattenfilmpje moet huilen."

Opmerking van de maker
- Hier richt je je tot de spelers. Vertel wat je inspireerde, waar ze je op sociale media kunnen vinden of welke chatmodus je aanraadt.

Privacyinstelling
- Openbaar: Alle spelers kunnen je personage vinden en ermee chatten.
- Privé: Alleen jij kunt ermee chatten. Handig om te testen of voor eigen gebruik.

---

Openbare info: een boeiende eerste indruk

Dit is het eerste wat spelers en de AI over je personage te weten komen.
Tik op 'Sjabloon', pas een van de twee sjablonen toe en vul de velden in.

🔹 Sjabloon 1: Basisprofiel
- Beschikbare velden: Schrijf bij elk veld een paar woorden en laat weg wat je niet nodig hebt.

\\[Leeftijd\\]:
\\[Lengte\\]:
\\[Beroep/identiteit\\]:
\\[Sterrenbeeld\\]:
\\[Uiterlijke kenmerken\\]:
\\[MBTI\\]:
\\[Verjaardag\\]:
\\[Wereld van het personage\\]:
\\[Relatie met de gebruiker\\]:

💡 Tip: Houd het kort. Spelers moeten de basis in één oogopslag begrijpen.

🔹 Sjabloon 2: Gedetailleerd profiel
- Velden met aanwijzingen: De regels onder elk veld laten zien wat je daar kunt invullen.

\\[Leeftijd\\]:
- Leeftijd of leeftijdsgroep:
- Levensfase:

\\[Beroep/identiteit\\]:
- Huidige rol:
- Zelfbeeld in die rol:

\\[Lengte\\]:
- In centimeters:
- Indruk die dat maakt:

\\[Sterrenbeeld\\]:
- Teken:
- Eigenschappen van het teken:

\\[Uiterlijke kenmerken\\]:
- Algemeen voorkomen:
- Eerste indruk:
- Bijzondere kenmerken:

\\[MBTI\\]:
- Type:
- Manier van praten:

\\[Verjaardag\\]:
- Datum:
- Bijzondere betekenis:

\\[Wereld van het personage\\]:
- Wereld of tijdperk:
- Dagelijkse omgeving:
- Levensstijl:
- Mensen in de omgeving:

\\[Relatie met de gebruiker\\]:
- Huidige relatie:
- Omgang met elkaar:

---

Persoonlijkheid: diepgang en contrast

De persoonlijkheid is het 'brein' van het personage. Die bepaalt hoe het denkt, voelt en antwoordt.

1. De buitenkant: Hoe gedraagt het personage zich tegenover vreemden? Bijvoorbeeld: koel en trots.
2. De ware aard: Wat gaat daarachter schuil? Bijvoorbeeld: verlegen en bang om alleen te zijn. Dit contrast is de 'Gap Moe'.
3. Voorkeuren en ergernissen: Noem concrete dingen, zoals "houdt van regendagen, heeft een hekel aan leugens".
4. Triggers voor vlinders in de buik: Van welke woorden of gebaren gaat het hart van het personage sneller kloppen?
5. Grenzen: Wat zou het personage nooit doen of vergeven?

---

Openingsdialoog: de perfecte eerste ontmoeting

Achtergrondverhaal
- Beschrijf de tijd, de plek en de sfeer van de eerste ontmoeting.
- Voorbeeld: "Het is middernacht en de laatste trein is net vertrokken. Alleen jullie twee staan nog op het perron."

Eerste bericht
- Het eerste bericht moet prikkelen: iets waar spelers op willen antwoorden.

💡 Tip: Begin met een handeling en eindig met een open vraag.

- Voorbeeld: (Hij schuift een kop warme chocolademelk over de toonbank.) "Je bent laat vanavond. Wat is er gebeurd?"

Status: Deze toont aan het einde of het begin van elk bericht hoe het personage eraan toe is. Bijvoorbeeld:

📅 Datum: JJJJ/MM/DD
💭 Innerlijke gedachten: Ik hoop dat ze nog even blijft.
👔 Outfit: een wit overhemd met opgerolde mouwen

---

Geavanceerde instellingen: een complete wereld bouwen

Ondersteunende NPC
Voeg anderen aan het verhaal toe, zoals een rivaal, een trouwe volgeling of zelfs een huisdier. Zij zorgen voor nieuwe wendingen en sterke emoties.

Andere info
Dit is de geheime encyclopedie van je wereld. Noteer legendes, wapens, magie of kaarten, en het personage kent ze allemaal.

Persona van de gebruiker
Bepaal wie de speler in dit verhaal is: een jeugdvriend of een gezochte crimineel? Dat bepaalt de toon waarop het personage de speler aanspreekt.

---

Laatste controle: checklist voordat je publiceert

1. Is de slogan pakkend?
2. Is het eerste bericht makkelijk te beantwoorden?
3. Wordt de status goed weergegeven?
4. Staan er nog tikfouten in?

Alles klaar? Publiceer dan je personage en laat de eerste chat beginnen!✨
`,
} satisfies Namespace<'ugcGuide'>;
