/** The codes of the dream kinds. They stand here because the texts of each kind carry them in every language. */
export const DREAM_CARD_IDS = {
  purelove: 'purelove',
  memory: 'memory',
  future: 'future',
  otherworld: 'otherworld',
  passionate: 'passionate',
} as const;
