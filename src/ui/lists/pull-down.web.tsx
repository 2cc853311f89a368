import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

interface PullDownProps {
  refreshing: boolean;
  onPull: () => unknown;
  children: (list: object) => ReactNode;
}

/** So far the finger has to travel. */
const PULL = 70;

/** The browser has no refresh control: a drag downwards that starts at the top of the list does the same. */
export function PullDown({ refreshing, onPull, children }: PullDownProps) {
  const area = useRef<View>(null);
  const pulled = useEffectEvent(() => {
    if (!refreshing) void onPull();
  });

  useEffect(() => {
    const node = area.current as unknown as HTMLElement;
    let from: { x: number; y: number } | undefined;
    const begin = (x: number, y: number, target: EventTarget | null) => {
      from = isAtTop(target as Element | null, node) ? { x, y } : undefined;
    };
    const end = (x: number, y: number) => {
      const far = from && y - from.y > PULL && y - from.y > 2 * Math.abs(x - from.x);
      from = undefined;
      if (far) pulled();
      return far;
    };

    const listeners = new AbortController();
    const listen = { signal: listeners.signal, passive: true };
    node.addEventListener(
      'touchstart',
      ({ touches: [touch], target }) => touch && begin(touch.clientX, touch.clientY, target),
      listen,
    );
    node.addEventListener(
      'touchend',
      ({ changedTouches: [touch] }) => void (touch && end(touch.clientX, touch.clientY)),
      listen,
    );
    node.addEventListener('mousedown', (event) => begin(event.clientX, event.clientY, event.target), listen);
    node.addEventListener(
      'mouseup',
      (event) => {
        if (!end(event.clientX, event.clientY)) return;
        // The row under the mouse would take the end of the drag for a press. That click comes at once or never.
        const swallow = (click: Event) => click.stopPropagation();
        node.addEventListener('click', swallow, true);
        setTimeout(() => node.removeEventListener('click', swallow, true));
      },
      listen,
    );
    // Text that an earlier drag has marked would be carried off, and the mouse would never be let go.
    node.addEventListener('dragstart', (event) => event.preventDefault(), { signal: listeners.signal });
    return () => listeners.abort();
  }, []);

  return (
    <View ref={area} style={{ flex: 1 }}>
      {children({})}
    </View>
  );
}

function isAtTop(target: Element | null, top: Element): boolean {
  for (let node = target; node && node !== top; node = node.parentElement)
    if (node.scrollTop > 0) return false;
  return true;
}
