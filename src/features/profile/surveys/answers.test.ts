/*
 * Checks what a field sends after a series of presses, and when a set of fields counts as
 * complete.
 */
import type { FormField } from '@/core/api/support';

import { answersOf, choose, isComplete } from './answers';

/**
 * The key is fixed to keep the expected JSON short; `more` is spread last, so it can override the
 * defaults.
 */
const field = (type: string, more: Partial<FormField> = {}): FormField => ({
  formkey: 'a',
  type,
  label: '',
  ...more,
});

test.each<[string, Partial<FormField>, string[], string]>([
  ['select', {}, ['2', '4'], '{"a":"4"}'],
  ['checkbox', { selected: ['z'] }, ['b', 'a'], '{"a":"z,b,a"}'],
  ['checkbox', {}, ['b', 'a', 'b'], '{"a":"a"}'],
  ['checkbox', { content: 'mine' }, ['Others', 'a'], '{"a":"mine,a"}'],
  ['radio', { content: 'mine' }, ['Others'], '{"a":"mine"}'],
  ['radio', { content: 'mine' }, ['a', 'Others'], '{"a":"Others"}'],
  ['textarea', {}, [], '{}'],
  ['textarea', { content: '' }, [], '{"a":""}'],
  ['slider', { selected: ['1', '2'] }, [], '{"a":"1,2"}'],
])('a %s with %j, pressed at %j, sends %s', (type, start, presses, sent) => {
  // Each press acts on the field that the one before it left: b, a, b on a checkbox ends as "a".
  // JSON.stringify drops undefined, hence {} for an untouched textarea.
  expect(JSON.stringify(answersOf([presses.reduce(choose, field(type, start))]))).toBe(sent);
});

test.each([
  [[], true],
  [[field('radio'), field('textarea', { content: 'yes' })], false],
  [[field('textarea', { content: '' })], false],
  [[field('radio', { optional: true }), field('slider')], true],
])('%j is complete: %s', (fields, complete) => expect(isComplete(fields)).toBe(complete));
