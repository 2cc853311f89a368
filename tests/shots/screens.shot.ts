/*
 * Photographs each path in PATHS. A visible button shows that the page has rendered; then the
 * listed presses are clicked in order before scene takes the picture.
 */
import { ANN, PATHS, prepareScreen } from '../support/screens';
import { scene } from './scene';

// '/' has no letters and becomes 'start'.
for (const path of PATHS)
  scene(path.replace(/[^a-z-]+/gi, ' ').trim() || 'start', async ({ page, signedIn, door }) => {
    const { address, presses } = await prepareScreen(path, door, await signedIn(ANN));
    await page.goto(address);
    await page.getByRole('button').first().waitFor();
    for (const name of presses) {
      const named = page.getByText(name, { exact: true }).or(page.getByLabel(name, { exact: true }));
      await named.filter({ visible: true }).last().click();
    }
  });
