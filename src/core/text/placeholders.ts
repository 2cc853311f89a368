/** Fills `{{user}}`, `{{char}}` and the like. A name without a value of its own stays as it was written. */
export const replacePlaceholdersByMap = (text: string, values: Record<string, string | null | undefined>) =>
  text.replace(/\{\{(.*?)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? (values[name] ?? placeholder) : placeholder,
  );
