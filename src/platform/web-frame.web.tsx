import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { WebFrameProps } from './web-frame-types';

/** A web page that fills its parent, in a frame that cannot reach the app or what it has stored. */
export function WebFrame({ ref, ...props }: WebFrameProps) {
  const [attempt, setAttempt] = useState(0);
  const [isStopped, setStopped] = useState(false);
  useImperativeHandle(ref, () => ({
    stopLoading: () => setStopped(true),
    reload: () => {
      setStopped(false);
      setAttempt(attempt + 1);
    },
  }));
  if (isStopped) return null;
  return <Frame key={`${attempt} ${JSON.stringify(props.headers)}`} {...props} />;
}

type Source = { src: string } | { srcDoc: string };

function Frame({ address, headers, script, onLoadEnd, onError, onMessage }: Omit<WebFrameProps, 'ref'>) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Such a frame never tells which page it shows. Only the page that was fetched here knows this mark.
  const [mark] = useState(randomUUID);
  const [source, setSource] = useState<Source | undefined>(headers ? undefined : { src: address });

  const load = useEffectEvent((signal: AbortSignal) => {
    if (!headers) return;
    fetchPage(address, `${bridge(mark)};${script}`, { headers, signal }).then(setSource, (error: Error) => {
      if (!signal.aborted) onError(error.message);
    });
  });
  const hear = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && data?.mark === mark) onMessage(String(data.text), address);
  });
  useEffect(() => {
    const open = new AbortController();
    window.addEventListener('message', (event) => hear(event), { signal: open.signal });
    load(open.signal);
    return () => open.abort();
  }, []);

  if (!source) return null;
  return (
    <iframe
      {...source}
      ref={frame}
      title={address}
      sandbox="allow-scripts"
      allow="autoplay"
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 0, background: '#fff' }}
    />
  );
}

/** What a page finds in the Android app to send messages with. */
const bridge = (mark: string) =>
  `window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ mark: '${mark}', text }, '*') }`;

/** A frame sends no headers, so it is handed the page as text: the script in front, links leading where they did. */
async function fetchPage(address: string, script: string, request: RequestInit): Promise<Source> {
  // The headers are meant for this host, not for one that it sends us on to.
  const reply = await fetch(address, { ...request, redirect: 'manual' });
  if (reply.type === 'opaqueredirect') return { src: address };
  const page = new DOMParser().parseFromString(await reply.text(), 'text/html');
  page.head.prepend(
    Object.assign(page.createElement('base'), { href: address }),
    Object.assign(page.createElement('script'), { text: script }),
  );
  return { srcDoc: `<!doctype html>${page.documentElement.outerHTML}` };
}
