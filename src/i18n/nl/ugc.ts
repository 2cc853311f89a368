/*
 * Provides the Dutch wording for the form in which a user creates or edits a character, from field
 * labels to save and error messages. The groups mirror the sections of the form, and a field
 * typically pairs a label with a placeholder and sometimes the title and content of a help popup.
 * Public info and personality also carry ready-made templates, a short one followed by a detailed
 * one, whose value is a text with empty headings for the user to fill in. Messages near the end
 * contain %{...} markers that take the field name and limit at run time. The object is plain data
 * without logic.
 */
import type { Namespace } from '../texts';

/**
 * Translate label but leave value alone in privacySetting.tabs: 'public' and 'private' are
 * identifiers, not display text. Template values are multi-line literals, so their line breaks,
 * blank lines and leading hyphens are part of the text; indenting them to match the code would add
 * spaces to it. Their brackets need no backslash, unlike those in the Markdown guide. Marker names
 * must survive translation: with field 'Naam' and length 20, errorToastLength gives "Naam mag niet
 * langer zijn dan 20 tekens". The reward of 200 hearts is written out in both role_status_popup
 * and publicSetting.private, so change the two together.
 */
export default {
  pageEditTitle: { label: 'Personage bijwerken' },
  pageCreateTitle: { label: 'Personage maken' },
  basicSettings: {
    label: 'Basisinstellingen',
    name: { label: 'Naam', placeholder: 'Voer de naam van het personage in' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Kies maximaal 9 afbeeldingen voor de avatar; één daarvan kun je instellen als hoofdafbeelding.
Upload ze in de gewenste volgorde
Aanbevolen beeldverhouding: 1:1
Zorg ervoor dat je afbeeldingen geen auteursrechten schenden.`,
    },
    gender: { label: 'Geslacht' },
    tag: { label: 'Tag', placeholder: '+ Tag toevoegen' },
    introduction: {
      label: 'Slogan',
      placeholder:
        'Schrijf een typerende zin die de kern van het personage vangt of het hart sneller doet kloppen.',
    },
    creator_note: {
      label: 'Opmerking van de maker',
      placeholder:
        'Vertel gebruikers wat je inspireerde of welke AI-modellen het best bij dit personage passen.',
    },
    privacySetting: {
      label: 'Privacyinstelling',
      tabs: [
        { label: 'Openbaar', value: 'public' },
        { label: 'Privé', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Openbaar maken',
      content: `Openbare personages kunnen als aanbeveling worden gekozen en leveren dan een beloning van 200 harten op.
Wil je een aanbevolen personage verwijderen of bewerken, neem dan per e-mail contact op met Kivotalk.`,
    },
  },
  public_info: {
    label: 'Openbare info',
    placeholder: 'Schrijf een boeiende introductie, zodat anderen weten wie dit personage is.',
    templates: [
      {
        label1: 'Basisprofiel',
        label2: 'Gebruik korte info en tags, zodat spelers meteen weten wie het personage is.',
        value: `[Lengte]:
[Beroep/identiteit]:
[Sterrenbeeld]:
[Uiterlijke kenmerken]:
[MBTI]:
[Verjaardag]:
[Wereld van het personage]:
[Relatie met de gebruiker]:`,
      },
      {
        label1: 'Gedetailleerd profiel',
        label2: 'Geef je personage een veelzijdige ziel, van de basisgegevens tot de band met anderen.',
        value: `[Leeftijd]:
-Leeftijd of leeftijdsgroep:
-Levensfase:

[Beroep/identiteit]:
-Huidige rol:
-Zelfbeeld in die rol:

[Lengte]:
-In centimeters:
-Indruk die dat maakt:

[Sterrenbeeld]:
-Teken:
-Eigenschappen van het teken:

[Uiterlijke kenmerken]:
-Algemeen voorkomen:
-Eerste indruk:
-Bijzondere kenmerken:

[MBTI]:
-Type:
-Manier van praten:

[Verjaardag]:
-Datum:
-Bijzondere betekenis:

[Wereld van het personage]:
-Wereld of tijdperk:
-Dagelijkse omgeving:
-Levensstijl:
-Mensen in de omgeving:

[Relatie met de gebruiker]:
-Huidige relatie:
-Omgang met elkaar:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Openingsdialoog',
    backstory: {
      label: 'Achtergrondverhaal',
      placeholder:
        'Beschrijf de tijd, de plek en de gevoelens die de eerste ontmoeting opwindend of spannend maken.',
    },
    first_message: {
      label: 'Eerste bericht',
      placeholder: 'Schrijf de openingszin zoals alleen dit personage die zou zeggen.',
    },
    status_bar: {
      label: 'Status',
      placeholder: `Geef aan wat er bij elk bericht moet staan, bijv.:

Datum: YYYY/MM/DD
Innerlijke gedachten: wat het personage denkt
Outfit: wat het personage draagt`,
      label1: 'Vóór het bericht',
      label2: 'Na het bericht',
      popup_title: 'Status',
      popup_content:
        "Met de statusbalk voegt de AI aan het einde (of begin) van elk bericht automatisch info over de situatie toe, zodat het verhaal beter doorloopt. Gebruik het 'opdrachtformaat' in plaats van alinea's en geef duidelijk aan over wie het gaat (bijv. personage, gebruiker).",
    },
  },
  advanced_settings: {
    label: 'Geavanceerde instellingen',
    npc_label2: 'Ondersteunende NPC',
    npc_btn: 'Nieuwe NPC',
    npc_label3: 'Voer de naam van de NPC in',
    npc_label4: 'Beschrijf de eigenschappen van de NPC en de relatie met het hoofdpersonage.',
    npc_name: 'NPC Naam',
    npc_content: 'NPC Content',
    npc_popup_title: 'Ondersteunende NPC',
    npc_popup_content:
      "NPC's zijn belangrijke personages die de dynamiek van het verhaal verrijken en de emotionele interactie verdiepen.",
    other_info_label: 'Andere info',
    other_info_btn: 'Nieuwe info',
    info_label: 'Info',
    other_info_label2: 'De titel van de categorie die je wilt toevoegen',
    other_info_label3: 'Geef hier uitgebreide informatie.',
    other_info_name: 'Andere Info Naam',
    other_info_content: 'Andere Info Content',
    user_persona_label: 'Persona van de gebruiker',
    user_persona_placeholder: 'Werk dit verder uit om het verhaal meer diepgang te geven.',
    user_persona_popup_title: 'Persona van de gebruiker',
    user_persona_popup_content:
      'Hier bepaal je wie de gebruiker is in de ogen van het personage. Het personage stemt zijn gedrag daarop af.',
    speaking_style_label: 'Spreekstijl',
    speaking_style_placeholder: 'Beschrijf hoe het personage praat.',
    life_experience_label: 'Levenservaring',
    life_experience_placeholder:
      'Beschrijf belangrijke gebeurtenissen die het wereldbeeld van het personage hebben gevormd.',
  },
  personality: {
    label: 'Persoonlijkheid',
    placeholder: 'Beschrijf hoe het personage denkt, zich voelt en met anderen omgaat.',
    templates: [
      {
        label1: 'Eenvoudige persoonlijkheid',
        label2:
          'Richt zich op de belangrijkste eigenschappen en op wat het personage wel en niet leuk vindt.',
        value: `[Kernwoorden van de persoonlijkheid]:

[Omgang met gevoelens]:

[Houdt van]:

[Heeft een hekel aan]:

[Charmante tegenstellingen]:

[Verborgen gewoonten]:

[Triggers voor vlinders in de buik]:`,
      },
      {
        label1: 'Gedetailleerde persoonlijkheid',
        label2: 'Maak een boeiend personage, van de omgang met gevoelens tot geheime trekjes.',
        value: `[Kern van de persoonlijkheid]:
-Aan de buitenkant:
-Diep vanbinnen:
-Gebruikelijk gedrag:

[Omgang met gevoelens]:
-Manier van gevoelens tonen:
-Emotionele behoeften:
-Hoe snel er een band ontstaat:

[Houdt van]:
-Gedrag:
-Dingen:
-Situaties:

[Heeft een hekel aan]:
-Gedrag:
-Dingen:
-Situaties:

[Charmante tegenstellingen]:
-Beeld naar buiten toe:
-Ware aard:
-Reden voor het contrast:

[Verborgen trekjes]:
-Privégewoonten:
-Pas zichtbaar bij een hechte band:

[Triggers voor vlinders in de buik]:
-Gedrag:
-Woorden:
-Situaties:`,
      },
    ],
  },
  button: { gotIt: 'Begrepen' },
  subTitle: { firstMessage: 'Eerste bericht', publicInfo: 'Openbare info' },
  toast: {
    notEmpty: 'Vul alle verplichte velden in.',
    avatarUploading: 'Avatar wordt geüpload, even geduld...',
  },
  publicSetting: {
    public:
      'Zodra je personage openbaar is, kan iedereen het zien en ermee chatten.\n\rAls je het verwijdert, kunnen gebruikers die ermee hebben gechat de chatgeschiedenis nog zien en hun gesprekken voortzetten.',
    private: 'Maak je personage openbaar en verdien 200 harten als het wordt aanbevolen.',
  },
  remainToast: {
    title: 'Wil je de wijzigingen opslaan?',
    content: 'Je hebt wijzigingen die nog niet zijn opgeslagen. Weet je zeker dat je weg wilt gaan?',
    button1: 'Niet opslaan',
    button2: 'Opslaan',
  },
  draftConfirm: { title: 'Opslaan als concept?', yes: 'Ja', no: 'Nee' },
  updateToast: {
    title: 'Personage bijwerken',
    label1: 'Wijzigingen aan openbare personages gelden meteen voor alle gebruikers.',
    label2: 'Wijzigingen aan aanbevolen personages worden beoordeeld voordat ze zichtbaar zijn.',
    button1: 'Begrepen',
  },
  template: 'Sjabloon',
  button3: 'Bijwerken',
  button4: 'Maken',
  postFailed: 'Er is een storing. Probeer het later opnieuw.',
  draftSaveSuccess: 'Je wijzigingen zijn opgeslagen.',
  deleteFirstMessageToast: 'Je kunt het eerste bericht niet verwijderen.',
  fieldLengthLimit: '%{propname} mag niet langer zijn dan %{length} tekens',
  errorToast: '%{field} mag niet leeg zijn',
  errorToastLength: '%{field} mag niet langer zijn dan %{length} tekens',
  applyBtn: 'Toepassen',
} satisfies Namespace<'ugc'>;
