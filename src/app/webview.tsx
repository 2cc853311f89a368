import { useRouteParams } from '@/core/navigation';
import { WebPage } from '@/ui/web-view/web-page';

/** A parameter that a link repeats arrives as a list. */
const first = (value: string | string[] | undefined) => [value].flat()[0];

export default function AppWebView() {
  const { jumpUrl, forceSoftwareLayer } = useRouteParams<'/webview'>();
  return <WebPage address={first(jumpUrl)} softwareLayer={first(forceSoftwareLayer) === '1'} />;
}
