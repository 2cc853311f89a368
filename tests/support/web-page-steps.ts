/** The app's own address for showing that page. */
export const webPage = (address: string) => `/webview?jumpUrl=${encodeURIComponent(address)}`;
