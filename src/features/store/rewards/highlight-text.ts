export interface TextRun {
  text: string;
  isHighlighted: boolean;
}

/** "Get *50* hearts": what stands between two asterisks of one line is emphasised. */
export const highlightText = (subtitle: string): TextRun[] =>
  subtitle
    .split(/\*(.*?)\*/)
    .map((text, index) => ({ text, isHighlighted: index % 2 === 1 }))
    .filter(({ text, isHighlighted }) => text || isHighlighted);
