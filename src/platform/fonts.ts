/** Nothing to load: `app.config.ts` builds the fonts into the Android app. */
export function loadFonts() {}
