/** The length of a text in Unicode code points: most emoji count once here, and twice in `length`. */
export const countCodePoints = (text: string) => [...text].length;
