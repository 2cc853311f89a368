import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

import { generateWebViewUA } from './user-agent';
import type { WebFrameProps } from './web-frame-types';

/** A web page that fills its parent. */
export function WebFrame({ ref, address, headers, script, softwareLayer, ...events }: WebFrameProps) {
  const view = useRef<WebView>(null);
  const hasPage = useRef(false);
  const [attempt, setAttempt] = useState(0);
  const [userAgent, setUserAgent] = useState<string>();
  useEffect(() => void generateWebViewUA().then(setUserAgent), []);

  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    // Stopped before the first answer, the view has no page that it could load again.
    reload: () => (hasPage.current ? view.current?.reload() : setAttempt(attempt + 1)),
  }));

  if (!userAgent) return null;
  return (
    <WebView
      key={attempt}
      ref={view}
      source={{ uri: address, headers }}
      userAgent={userAgent}
      injectedJavaScriptBeforeContentLoaded={script}
      javaScriptEnabled
      domStorageEnabled
      cacheEnabled
      cacheMode="LOAD_CACHE_ELSE_NETWORK"
      mediaPlaybackRequiresUserAction={false}
      androidLayerType={softwareLayer ? 'software' : 'hardware'}
      onLoadStart={({ nativeEvent }) => {
        hasPage.current = true;
        // A page that only changes its address reports a start too, and no end would follow.
        if (nativeEvent.loading) events.onLoadStart();
      }}
      onLoadProgress={({ nativeEvent: { progress } }) => {
        if (Number.isFinite(progress) && progress >= 1) events.onLoadEnd();
      }}
      onLoadEnd={events.onLoadEnd}
      onError={(event) => {
        // Keeps the library's own error page away.
        event.preventDefault();
        events.onError(event.nativeEvent.description);
      }}
      onMessage={({ nativeEvent }) => events.onMessage(nativeEvent.data, nativeEvent.url)}
    />
  );
}
