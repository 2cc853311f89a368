/** Size and line height of the texts in a chat. */
const LINE_HEIGHTS: Record<number, number> = { 12: 20, 14: 24, 16: 26, 18: 28 };

export const DEFAULT_TEXT_SIZE = 14;
export const TEXT_SIZES = [12, 14, 16, 18] as const;

export const lineHeightOf = (textSize: number) => LINE_HEIGHTS[textSize] ?? textSize * 1.5;

/** Device key of the size that a user has chosen. */
export const getTextSizeKey = (userId: string) => `text_size_${userId}`;
