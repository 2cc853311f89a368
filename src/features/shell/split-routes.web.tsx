/**
 * The router's table of routes in the exported browser build (see `metro.config.js`). The first script holds only the
 * way to the first screen; all other screens come in a second one, fetched once that screen stands. The router's own
 * lazy routes are slower, and what two of them share ends up in the first script again. Android has one bundle.
 */
import { useEffect, useSyncExternalStore, type ComponentType } from 'react';

import { afterInteractions } from '@/platform/after-interactions';
import { createObservable } from '@/platform/observable';
import { LoadFailed } from '@/ui/lists/load-failed';

type Route = { default: ComponentType };

const first = require.context('../../app', true, /^\.\/(\(tabs\)\/)?(_layout|index|login|\+not-found)\.tsx$/);
const FIRST_SCREENS = ['./(tabs)/index.tsx', './login.tsx'];

const others = createObservable<typeof first | 'loading' | 'failed'>('loading');

const loadOthers = () =>
  import('./all-routes.web').then(
    ({ allRoutes }) => others.set(allRoutes),
    () => others.set('failed'),
  );

function OtherScreen({ file }: { file: string }) {
  const routes = useSyncExternalStore(others.subscribe, others.get);
  useEffect(() => void loadOthers(), []);
  if (routes === 'loading') return null;
  if (routes === 'failed') return <LoadFailed onRetry={loadOthers} />;
  const { default: Screen } = routes<Route>(file);
  return <Screen />;
}

function FirstScreen({ file }: { file: string }) {
  useEffect(() => afterInteractions(loadOthers), []);
  const { default: Screen } = first<Route>(file);
  return <Screen />;
}

function routeOf(file: string): Route {
  if (FIRST_SCREENS.includes(file)) return { default: () => <FirstScreen file={file} /> };
  return first.keys().includes(file) ? first(file) : { default: () => <OtherScreen file={file} /> };
}

const files = process.env.EXPO_PUBLIC_ROUTE_FILES!.split(',');
const routes = new Map<string, Route>();

export const ctx = Object.assign(
  (file: string) => routes.get(file) ?? routes.set(file, routeOf(file)).get(file),
  { keys: () => files },
);
