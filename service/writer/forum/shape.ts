/** Said by the character whom the post is about. */
export const hero = (text: string) => ({ text });

export type Line = string | ReturnType<typeof hero>;

/**
 * A post with comments of its own, of which the third and the sixth answer the one before them.
 * Slots: {topic}, {hero}, {persona}, and {rule} for the first line of the forum's description.
 */
export interface Shape {
  title: string;
  /** The text, or a poll's question. */
  body: string;
  options?: string[];
  comments: Line[];
}
