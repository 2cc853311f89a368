/*
 * Supplies the German wording for reporting content, where the user picks both the affected area
 * and the kind of problem.
 */
import type { Namespace } from '../texts';

/**
 * In problems and surfaces only label is translated. value stays English and is independent of the
 * language, so "Hassrede und Diskriminierung" still yields "Hate speech and discrimination".
 */
export default {
  pageTitle: { label: 'Melden' },
  submitButton: { label: 'Absenden' },
  content: { placeholder: 'Beschreiben Sie Ihre Meldung genauer' },
  surfaceLabel: 'Wählen Sie den Bereich, den Sie melden möchten',
  problemLabel: 'Wählen Sie das Problem, das Sie melden möchten',
  problems: [
    { label: 'Sexuelle Inhalte', value: 'Sexual content' },
    { label: 'Suizid oder Selbstverletzung', value: 'Suicide or self-harm' },
    { label: 'Gefährdung von Kindern', value: 'Child safety' },
    { label: 'Hassrede und Diskriminierung', value: 'Hate speech and discrimination' },
    { label: 'Etwas anderes', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Bild', value: 'Image' },
    { label: 'Name/Slogan', value: 'Name/Tagline' },
    { label: 'Begrüßung', value: 'Greeting' },
    { label: 'Nachrichten', value: 'Messages' },
    { label: 'Sonstiges', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
