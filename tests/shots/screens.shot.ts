import { filled, PAGE_NAMES } from '../support/routes';
import { scene } from './scene';

for (const address of Object.keys(PAGE_NAMES))
  scene(address.replace(/[^a-z-]+/gi, ' ').trim() || 'start', async ({ page, signedIn, door }) => {
    await signedIn();
    await page.goto(filled(address, await door('sample')));
  });
