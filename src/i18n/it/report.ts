/*
 * Supplies the Italian texts for reporting content, with one list for the kind of problem and
 * another for where it appears.
 */
import type { Namespace } from '../texts';

/**
 * Only the labels are translated; the English values identify the choice. "Altro" appears in both
 * lists but stands for 'Something else' in problems and 'Others' in surfaces.
 */
export default {
  pageTitle: { label: 'Segnalazione' },
  submitButton: { label: 'Invia' },
  content: { placeholder: 'Aggiungi altri dettagli alla tua segnalazione' },
  surfaceLabel: 'Seleziona che cosa vuoi segnalare',
  problemLabel: 'Seleziona che cosa vuoi segnalare',
  problems: [
    { label: 'Contenuto sessuale', value: 'Sexual content' },
    { label: 'Suicidio o autolesionismo', value: 'Suicide or self-harm' },
    { label: 'Sicurezza dei minori', value: 'Child safety' },
    { label: "Discorso d'odio e discriminazione", value: 'Hate speech and discrimination' },
    { label: 'Altro', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Immagine', value: 'Image' },
    { label: 'Nome/Slogan', value: 'Name/Tagline' },
    { label: 'Saluto', value: 'Greeting' },
    { label: 'Messaggi', value: 'Messages' },
    { label: 'Altro', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
