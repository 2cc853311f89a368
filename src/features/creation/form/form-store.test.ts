/*
 * Checks, without React, how a loaded role becomes form state and what is sent from it. Each test
 * opens a store through `opened`, changes it and looks at the resulting definition.
 */
import { createFormStore, definitionOf } from './form-store';
import { addImage, endUpload, removeImage } from './images';

/**
 * Spreading the store works because its methods close over their state and do not use `this`.
 * `sent` is a function, so it reads the state as it is at each call.
 */
function opened(loaded: Parameters<ReturnType<typeof createFormStore>['open']>[0]) {
  const form = createFormStore();
  form.open(loaded);
  return { ...form, sent: () => definitionOf(form.get()) };
}

// The list is filled in from the single picture on opening, yet this is no change, since both
// sides of the comparison pass through `definitionOf`.
test('a reply with nulls and a picture without a list opens unchanged', () => {
  const form = opened({ tag: null, npc: null, role_avatar: 'a', role_avatar_full: '/a' });
  expect(form.sent()).toMatchObject({ tag: [], npc: [], role_avatar: 'a', role_avatar_list: ['a'] });
  expect(form.hasChanged()).toBe(false);
});

// Five tags reach the limit, so the pending 'b' is left out the second time.
test('a typed tag counts, twins are sent once, and a sixth is not taken', () => {
  const form = opened({ tag: ['a', 'a'] });
  form.set({ tagInput: ' b ' });
  expect([form.sent().tag, form.hasChanged()]).toEqual([['a', 'b'], true]);
  form.change({ tag: [...'cdefg'] });
  expect(form.sent().tag).toEqual([...'cdefg']);
});

// An upload that ends with undefined has failed. Once 'b' is removed, the main picture becomes 'c'
// and not the failed one before it; with 'c' gone too, the fields are empty. A loaded picture is
// removed by its full path, an added one by the id it was given.
test('the star passes over a failed picture, which is never sent', () => {
  const form = opened({ role_avatar_full: '/b', role_avatar_list: ['b'], role_avatar_full_list: ['/b'] });
  form.changeImages((images) => endUpload(addImage(images, 'bad', 'file:///bad'), 'bad', undefined));
  form.changeImages((images) =>
    endUpload(addImage(images, 'c', 'file:///c'), 'c', { url: '/c', fullPath: 'c' }),
  );
  expect(form.sent()).toMatchObject({ role_avatar: 'b', role_avatar_list: ['b', 'c'] });
  form.changeImages((images) => removeImage(images, '/b'));
  expect(form.sent()).toMatchObject({ role_avatar_full: '/c', role_avatar_list: ['c'] });
  form.changeImages((images) => removeImage(images, 'c'));
  expect(form.sent()).toMatchObject({ role_avatar_full: '', role_avatar_list: [] });
});
