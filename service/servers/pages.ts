/*
 * Answers a few fixed addresses with small HTML pages. The pages are plain strings, each put into
 * the same frame by `page` when the module loads, so a request does no work beyond sending one.
 * `servePages` turns the table of addresses into GET routes. The annual report also carries a
 * button whose script posts a JSON message to the React Native web view around it or, without one,
 * to the parent window.
 */
import type { FastifyInstance } from 'fastify';

/**
 * Title and body go in unescaped: the bodies bring their own tags, and a literal `&` or `<` has to
 * be written as an entity.
 */
const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1" />
<title>${title}</title>
<style>
  :root { color-scheme: light dark; font: 17px/1.6 "Open Sans", system-ui, sans-serif; }
  body { max-width: 34rem; margin: 0 auto; padding: 3rem 1.25rem 2rem; }
  h1 { font-size: 1.5rem; line-height: 1.3; }
  h2 { font-size: 1.1rem; margin: 1.75rem 0 -0.75rem; }
  button { font: inherit; font-weight: 600; color: #fff; background: #c2325a; border: 0; border-radius: 99px; padding: 0.7rem 1.5rem; }
</style>
<h1>${title}</h1>
${body}
</html>`;

/** Reports to the app as the real page does, and shows whether the app said who it is. */
const tellApp = (label: string) => `
<p id="where"></p>
<button>${label}</button>
<script>
  document.querySelector('#where').textContent = window.__KIVO_INAPP__
    ? 'You are reading this inside the app.' : 'You are reading this in a browser.';
  document.querySelector('button').onclick = () => {
    const data = { annualreport_finish: { pages: 1 }, annualreport_share: { page: 'summary' } };
    const message = JSON.stringify({ type: 'annual_report', data });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else window.parent.postMessage(message, '*');
  };
</script>`;

/** Pages outside the app that it links to. Opened as 127.0.0.1 instead of localhost, they are a foreign host's. */
const pages: Record<string, string> = {
  '/en/reset/email': page(
    'Reset your password',
    '<p>Here you would ask for a link to choose a new password. The local service sends none.</p>',
  ),
  '/en/community': page(
    'Community',
    '<p>People who write characters meet here, swap first lines and read each other’s drafts.</p>',
  ),
  '/en/news': page(
    'What is new',
    `<h2>💭 Inner thoughts</h2><p>Switch on Affinity Mode in a chat, then tap the little cloud to read what was not said.</p>
<h2>🎭 Personas</h2><p>Be a ship’s captain in one talk and yourself in the next.</p>
<h2>🔖 Favorites</h2><p>Hold a message to keep the best lines.</p>
<h2>🎁 A gift</h2><p>The code <b>WELCOME</b> brings you 100 hearts, under My Hearts, Reward.</p>`,
  ),
  '/en/store': page('Kivotalk', '<p>In the app store you would now leave five stars.</p>'),
  '/en/annual-report': page(
    'Your year in conversations',
    `<p>Late evenings, long answers, one very patient dragon.</p>${tellApp('Share my year')}`,
  ),
};

/**
 * Call it before the app listens: Fastify takes no new routes afterwards, and refuses a second GET
 * route for the same path.
 */
export function servePages(app: FastifyInstance) {
  // The type is set by hand because Fastify sends a bare string as plain text.
  for (const [path, html] of Object.entries(pages))
    app.get(path, (_request, reply) => reply.type('text/html; charset=utf-8').send(html));
}
