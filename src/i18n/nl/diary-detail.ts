/*
 * Supplies the Dutch texts for reading and unlocking character diaries: page title, unlock prompt,
 * a guide to three kinds of diary, and the full rules. The rules are prose only; nothing here
 * enforces them, so they have to be kept in step with the behaviour they describe. Names arrive
 * through tokens, %{MYCODE} in some strings and %{char} in diaryConfig, and the two are not
 * interchangeable.
 */
import type { Namespace } from '../texts';

/**
 * By the wording of diaryRules, a free diary needs more than 5 messages the day before, so 5 is
 * too few and 6 is enough. With 8 messages to one character and 6 to another, the first goes
 * ahead; if its diary was already paid for, the free one passes to the second. Unlocking a past
 * date needs just 1 message. The price of 20 hearts is typed into both content_21 and content_51,
 * so change them together. Line breaks inside the backticks are part of the text.
 */
export default {
  pageTitle: { title: 'Dagboek van %{MYCODE}' },
  button: { label: 'Start gesprek' },
  unlockDiary: {
    title: 'Dagboek ontgrendelen',
    content: 'Weet je zeker dat je het dagboek van deze dag wilt ontgrendelen?',
    button: 'Ontgrendelen',
  },
  diaryConfig: {
    crush: 'Dagboek van %{char}——The Unspoken HeartBeat',
    lover: 'Dagboek van %{char}——A Paired Heartbeat',
    partner: 'Dagboek van %{char}——Days Woven Together',
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Vergrendeld dagboek',
      label: 'Ontstaat uit dagelijkse gesprekken, maar je moet het eerst ontgrendelen om het te lezen.',
    },
    {
      id: 2,
      title: 'Normaal dagboek',
      label: 'Verdien je met dagelijkse gesprekken en kun je meteen lezen.',
    },
    {
      id: 3,
      title: 'Speciaal dagboek',
      label: 'Een zeldzaam dagboek dat je ontgrendelt door je affiniteitsniveau te verhogen.',
    },
  ],
  diaryRules: {
    title: 'Dagboekregels',
    label_11: '1. Hoe een dagboek ontstaat',
    content_11: `Elke dag krijg je één gratis dagboek, geschreven door een personage aan wie je de dag ervoor meer dan 5 berichten hebt gestuurd.
- Tijd: Het dagboek wordt elke dag tussen 10:00 en 12:00 uur geschreven. We laten het je weten zodra het klaar is.
- Volgorde: Het personage aan wie je de meeste berichten hebt gestuurd, gaat voor.`,
    label_21: '2. Dagboeken ontgrendelen',
    content_21: `- Hoe: Kies een vergrendelde datum in de kalender en ontgrendel het dagboek voor 20 harten.
- Voorwaarde: Je hebt het personage de dag vóór die datum minstens 1 bericht gestuurd.
- Tijdslimiet: Geen. Je kunt het dagboek ook later nog ontgrendelen.`,
    label_31: '3. Speciale dagboeken',
    content_31:
      'Speciale dagboeken verschijnen naarmate je band met een personage hechter wordt. Er zijn drie fasen: crush → geliefde → partner. Blijf chatten om de volgende te bereiken!',
    label_41: '4. Speciale en normale dagboeken',
    content_41: `- Dezelfde dag: Is er op een dag een speciaal dagboek, dan vervangt dat het normale dagboek.
- Al ontgrendeld: Ook als je eerder een normaal dagboek hebt ontgrendeld, kun je nog een speciaal dagboek krijgen.`,
    label_51: '5. Gratis en betaalde dagboeken',
    content_51: `- Volgend personage: Heb je al betaald voor het dagboek van het eerste personage, dan gaat het gratis dagboek naar het personage met de op één na meeste berichten, enzovoort.
- Geen gratis dagboek: Heb je voor de dagboeken van al deze personages betaald, dan wordt er die dag geen gratis dagboek geschreven.
- Meer dagboeken: Na het ene gratis dagboek kost elk volgend dagboek 20 harten.`,
  },
  nodiary: '%{MYCODE} heeft vandaag niets in het dagboek geschreven.',
  congratulations: 'Gefeliciteerd!',
  check: 'Bekijken',
  diaryUnlocked: 'Dagboek ontgrendeld.',
  diaryLockedFaild: 'Dagboek ontgrendelen mislukt. Probeer het opnieuw.',
  typeDiary: 'Soorten dagboeken',
  specialDiaryTips: 'Ik heb een speciaal dagboek voor je achtergelaten.',
} satisfies Namespace<'diaryDetail'>;
