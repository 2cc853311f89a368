/*
 * Registers a scene for every page of the gallery and one for every piece that has to be opened
 * first. The first loop fits the screen to the page's height, while the second opens an address
 * from `OPENED` and presses the texts listed with it.
 */
import { scene } from './scene';

for (const name of ['text', 'presses', 'forms', 'waiting', 'popups', 'toasts', 'pictures'])
  scene(`gallery ${name}`, async ({ page }) => {
    await page.goto(`/${name}`);
    // The whole page on one picture.
    const { y, height } = (await page.getByTestId('pieces').boundingBox())!;
    // Rounds up so that no part of a pixel is lost, and never goes below 844. Pieces at y 20 with
    // a height of 1500.4 give 1521, while a height of 300 leaves 844.
    await page.setViewportSize({ width: 390, height: Math.max(844, Math.ceil(y + height)) });
  });

/** Where it is, and what to press there. */
const OPENED = {
  list: ['/list', 'List'],
  grid: ['/list', 'Grid'],
  dialog: ['/popups', 'A question'],
  'dialog with toast': ['/popups', 'With a field', 'Save'],
  'dialog with long texts': ['/popups', 'With long texts'],
  confirm: ['/popups', 'Costs hearts'],
  'markdown page': ['/', 'A Markdown page'],
  countdown: ['/popups', 'With time to think'],
  code: ['/popups', 'Asks for a code'],
  sheet: ['/popups', 'A sheet'],
  picker: ['/popups', 'Mood: Dreamy'],
  'picker sheet': ['/forms', 'Choose up to three'],
  menu: ['/popups', 'Press anywhere in this line'],
  loading: ['/popups', 'Three seconds'],
  'id card': ['/pictures', 'An ID card'],
  viewer: ['/pictures', 'Two pictures'],
} as const;

for (const [name, [address, ...presses]] of Object.entries(OPENED))
  scene(`gallery ${name}`, async ({ page }) => {
    await page.goto(address);
    // The presses run in their listed order: 'dialog with toast' opens 'With a field' and then
    // presses 'Save'. Without `exact`, 'List' would fit any text that contains "list".
    for (const text of presses) await page.getByText(text, { exact: true }).click();
  });
