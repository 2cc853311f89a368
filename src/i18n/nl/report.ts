/*
 * Holds the Dutch texts for a report form, including its two lists of choices: what the problem is
 * and which part it concerns.
 */
import type { Namespace } from '../texts';

/**
 * Translate only the labels. Each value is an English phrase identifying the choice, so rewording
 * one changes what its reader receives.
 */
export default {
  pageTitle: { label: 'Rapporteren' },
  submitButton: { label: 'Versturen' },
  content: { placeholder: 'Vertel meer over wat je wilt rapporteren' },
  surfaceLabel: 'Kies het onderdeel dat je wilt rapporteren',
  problemLabel: 'Kies het onderdeel dat je wilt rapporteren',
  problems: [
    { label: 'Seksuele inhoud', value: 'Sexual content' },
    { label: 'Zelfmoord of zelfbeschadiging', value: 'Suicide or self-harm' },
    { label: 'Kinderveiligheid', value: 'Child safety' },
    { label: 'Haatzaaien en discriminatie', value: 'Hate speech and discrimination' },
    { label: 'Iets anders', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Afbeelding', value: 'Image' },
    { label: 'Naam/Tagline', value: 'Name/Tagline' },
    { label: 'Begroeting', value: 'Greeting' },
    { label: 'Berichten', value: 'Messages' },
    { label: 'Andere', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
