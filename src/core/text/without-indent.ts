/** All paragraphs at the margin. Some languages indent those of their rules, not always the first. */
export const withoutIndent = (text: string) => text.replace(/^ +/gm, '').trim();
