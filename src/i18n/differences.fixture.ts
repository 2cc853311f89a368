interface Differences {
  /** Sentences that are meant to stay English. */
  english?: string[];
  /** Texts that are complete without a placeholder of the English one. */
  placeholders?: string[];
  /** Joined texts that need no blank in this language. */
  unjoined?: string[];
  /** The creation guide names the template fields without their brackets, hyphens and colons. */
  bareFields?: true;
}

/** Where a language is meant to differ from the shape of the English catalogue. */
export const DIFFERENCES: Record<string, Differences> = {
  ar: { bareFields: true },
  de: {},
  es: {},
  fr: {},
  id: {},
  it: {},
  ja: {},
  ko: {},
  nl: {},
  pl: {},
  pt: {},
  ru: {},
  th: { unjoined: ['chat.innerThought.label'], bareFields: true },
  vi: { bareFields: true },
  zh: {},
};
