import { WebView } from 'react-native-webview';

/** An HTML document that the app holds itself, filling its parent. It runs no script. */
export const HtmlFrame = ({ html, title }: { html: string; title: string }) => (
  <WebView accessibilityLabel={title} source={{ html }} javaScriptEnabled={false} />
);
