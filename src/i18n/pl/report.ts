/*
 * Polish texts for reporting content, split into two lists: problems names what is wrong, surfaces
 * names where it appears.
 */
import type { Namespace } from '../texts';

/**
 * Each option pairs a Polish label with an English value, which keeps the choice the same whatever
 * language is shown. Translate only the label.
 */
export default {
  pageTitle: { label: 'Zgłoś' },
  submitButton: { label: 'Wyślij' },
  content: { placeholder: 'Podaj więcej szczegółów zgłoszenia' },
  surfaceLabel: 'Wybierz, czego dotyczy zgłoszenie',
  problemLabel: 'Wybierz, czego dotyczy zgłoszenie',
  problems: [
    { label: 'Treści seksualne', value: 'Sexual content' },
    { label: 'Samobójstwo lub samookaleczenie', value: 'Suicide or self-harm' },
    { label: 'Bezpieczeństwo dzieci', value: 'Child safety' },
    { label: 'Mowa nienawiści i dyskryminacja', value: 'Hate speech and discrimination' },
    { label: 'Coś innego', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Obraz', value: 'Image' },
    { label: 'Nazwa/Tagline', value: 'Name/Tagline' },
    { label: 'Powitanie', value: 'Greeting' },
    { label: 'Wiadomości', value: 'Messages' },
    { label: 'Inne', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
