import { defineConfig } from '@playwright/test';

import shots from './shots.config';

/** The gallery is a build of its own: `STATIC_DIR` has to name its export. */
export default defineConfig({ ...shots, testMatch: 'gallery.ts' });
