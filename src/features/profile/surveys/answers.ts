import type { FormField } from '@/core/api/support';

/** The one option that the app knows by name: it can stand for a typed text. */
export const OTHERS = 'Others';

const DRAWN = ['select', 'checkbox', 'radio', 'dropdown', 'textarea'];

export const isDrawn = ({ type }: FormField) => DRAWN.includes(type);

/** The field after a press on one of its options. */
export function choose(field: FormField, value: string): FormField {
  const selected = field.selected ?? [];
  if (field.type !== 'checkbox')
    return { ...field, selected: [value], ...(value !== OTHERS && { content: '' }) };
  return {
    ...field,
    selected: selected.includes(value) ? selected.filter((one) => one !== value) : [...selected, value],
  };
}

function answerOf({ type, selected, content }: FormField): string | undefined {
  if (type === 'textarea') return content;
  const takesText = type === 'radio' || type === 'checkbox';
  return (selected ?? []).map((value) => (takesText && value === OTHERS && content) || value).join(',');
}

/** A field that nobody can see is never required. */
export const isComplete = (fields: FormField[]) =>
  fields.every((field) => field.optional || !isDrawn(field) || answerOf(field));

export const answersOf = (fields: FormField[]) =>
  Object.fromEntries(fields.map((field) => [field.formkey, answerOf(field)]));
