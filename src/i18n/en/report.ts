/**
 * Supplies the English texts of a report form, with one list for the kind of problem and one for
 * the surface it appears on. In both lists the value is the same English phrase as the label. Only
 * the label is wording, so rephrase that and leave the value alone, or a choice will no longer
 * match code that compares it.
 */
export default {
  pageTitle: { label: 'Report' },
  submitButton: { label: 'Submit' },
  content: { placeholder: 'Enter more details for your report' },
  surfaceLabel: 'Select a surface to report for',
  problemLabel: 'Select a surface to report for',
  problems: [
    { label: 'Sexual content', value: 'Sexual content' },
    { label: 'Suicide or self-harm', value: 'Suicide or self-harm' },
    { label: 'Child safety', value: 'Child safety' },
    { label: 'Hate speech and discrimination', value: 'Hate speech and discrimination' },
    { label: 'Something else', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Image', value: 'Image' },
    { label: 'Name/Tagline', value: 'Name/Tagline' },
    { label: 'Greeting', value: 'Greeting' },
    { label: 'Messages', value: 'Messages' },
    { label: 'Others', value: 'Others' },
  ],
} as const;
