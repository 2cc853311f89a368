/*
 * Feeds the crash filter one thrown value at a time: known noise has to be dropped, anything else
 * passed on.
 */
import { beforeSend } from './crash-reports';

// The thrown text passes although it names a noise phrase, because only a `message` property is
// searched.
test.each([
  [new Error('TypeError: Failed to fetch'), false],
  [new Error('fetch failed: Unable to resolve host'), false],
  [new Error("Call to function 'ExpoIap.initConnection' has been rejected."), false],
  [{ message: '[fetchProducts] billing is not ready' }, false],
  [new Error('shouldPlay has been deprecated'), false],
  [new Error('undefined is not a function'), true],
  ['a thrown text: Network Error', true],
  [undefined, true],
])('%s is worth a report: %s', (originalException, isSent) => {
  const event = {};
  expect(beforeSend(event, { originalException })).toBe(isSent ? event : null);
});
