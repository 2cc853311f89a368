/** An HTML document that the app holds itself, filling its parent. It runs no script and cannot reach the app. */
export const HtmlFrame = ({ html, title }: { html: string; title: string }) => (
  <iframe srcDoc={html} title={title} sandbox="" style={{ flex: 1, border: 0 }} />
);
