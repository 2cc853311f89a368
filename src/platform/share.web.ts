import { showStandIn } from './stand-in-dialog';

/** Few browsers have a share sheet, so the browser build shows what would have been shared. */
export const sharePicture = (uri: string) =>
  showStandIn({ title: 'Share', picture: uri, button: 'Close' }).then(() => true);

export const shareText = (message: string, title = 'Share') =>
  showStandIn({ title, message, button: 'Close' });
