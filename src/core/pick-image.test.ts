/*
 * Replaces only the photo library of Expo, so the picking functions and the platform wrapper
 * beneath them run for real. The tests look at the options that reach the library and at which
 * callback answers each outcome.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Alert } from 'react-native';

import { NO_CROP, pickImage, pickImageAsync, SQUARE_CROP } from './pick-image';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

const library = jest.mocked(launchImageLibraryAsync);
const picture = { uri: 'file:///a.jpg', width: 30, height: 20 };

// `SQUARE_CROP` holds just the aspect; editing and the quality of 0.2 come from the defaults.
// `NO_CROP` is spread after those defaults, so its `allowsEditing: false` wins.
test.each([
  ['square', SQUARE_CROP, { allowsEditing: true, aspect: [4, 4], quality: 0.2, exif: false }],
  ['as it is', NO_CROP, { allowsEditing: false, quality: 0.2, exif: false }],
])('a picture is asked for %s', async (_, options, asked) => {
  library.mockResolvedValue({ canceled: false, assets: [picture] });
  expect(await pickImageAsync({ options })).toEqual(picture);
  expect(library).toHaveBeenLastCalledWith(expect.objectContaining(asked));
});

test('exactly one of the two callbacks runs, also when the library fails', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const heard: string[] = [];
  const pick = () =>
    pickImage({ success: ({ uri }) => heard.push(uri), complete: () => heard.push('no picture') });

  library.mockResolvedValue({ canceled: false, assets: [picture] });
  await pick();
  library.mockResolvedValue({ canceled: true, assets: null });
  await pick();
  library.mockRejectedValue(new Error('No access to the photos'));
  await pick();
  // One entry for each pick: a picture, a cancel, a failure.
  expect(heard).toEqual(['file:///a.jpg', 'no picture', 'no picture']);
  // Cancelling is silent; only the rejected call shows its message as an alert title.
  expect(alert.mock.calls).toEqual([['No access to the photos', undefined, undefined]]);
});
