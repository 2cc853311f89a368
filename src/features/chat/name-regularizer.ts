/** The first `length` characters of a long name. Counts as people do: an emoji is one character. */
export function nameRegularizer(name: string | undefined, length: number): string {
  const characters = [...(name ?? '')];
  return characters.length > length ? `${characters.slice(0, length).join('')}...` : (name ?? '');
}

/** In the chat's header, its intro and the rating of a talk. */
export const SHOWN_NAME = 20;
