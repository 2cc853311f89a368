/** The whole app, drawn as on Android but into a tree of plain objects, with real timers and a real service. */
import './native';

import { format } from 'node:util';

import { Profiler } from 'react';
import { create, type ReactTestInstance, type ReactTestRenderer, type ReactTestRendererNode } from 'react-test-renderer';

declare const nodeFetch: typeof fetch;
declare const NodeAbortController: typeof AbortController;

/** Generous, since a module is compiled at its first use; a test that passes never waits that long. */
const PATIENCE_MS = 30_000;
const TEXT_HOSTS = ['Text', 'TextInput'];

let app: ReactTestRenderer | undefined;
let routes: ReturnType<typeof import('expo-router/testing-library').getMockContext>;
let openCalls = 0;
const faults = new Set<string>();
const timers = new Set<ReturnType<typeof setTimeout>>();

async function countedFetch(...request: Parameters<typeof fetch>) {
  openCalls++;
  try {
    const reply = await nodeFetch(...request);
    await reply.clone().arrayBuffer();
    return reply;
  } finally {
    openCalls--;
  }
}

const noted =
  (start: (...given: never[]) => ReturnType<typeof setTimeout>) =>
  (...given: never[]) => {
    const timer = start(...given);
    timers.add(timer);
    return timer;
  };

/** Loads the app. It reads its settings and takes hold of `fetch` as it loads, so nothing may import it earlier. */
export function install(serviceAddress: string) {
  process.env.EXPO_PUBLIC_SERVICE_URL = serviceAddress;
  process.env.EXPO_ROUTER_IMPORT_MODE = 'sync';
  Object.assign(globalThis, {
    IS_REACT_ACT_ENVIRONMENT: false,
    fetch: countedFetch,
    AbortController: NodeAbortController,
    setTimeout: noted(setTimeout),
    setInterval: noted(setInterval),
  });
  for (const level of ['warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...parts) => faults.add(format(...parts)));
  routes = require('expo-router/build/testing-library/mock-config').getMockContext('src/app');
  routes.keys().forEach(routes);
}

/** The app's own timers, such as the renewal of tokens, would keep the test process alive. */
export const uninstall = () => timers.forEach((timer) => clearTimeout(timer));

const summary = (texts: string[]) => [...new Set(texts.map((text) => text.slice(0, 40)))].join(' | ');

const stringsIn = (node: ReactTestRendererNode): string[] => (typeof node === 'string' ? [node] : (node.children ?? []).flatMap(stringsIn));

/** Android throws on a string whose parent is no text element; the test renderer and a browser do not. */
function noteLooseStrings(parent: ReactTestRendererNode | null | undefined) {
  if (!parent || typeof parent === 'string') return;
  for (const child of parent.children ?? [])
    if (typeof child === 'string' && !TEXT_HOSTS.includes(parent.type))
      faults.add(`"${child}" stands outside a text element, in a ${parent.type} with: ${summary(stringsIn(parent))}`);
    else noteLooseStrings(child);
}

export async function open(address: string) {
  const { ExpoRoot } = require('expo-router') as typeof import('expo-router');
  // At every commit: a loading state that stands for one frame crashes the app as well.
  app = create(
    <Profiler id="app" onRender={() => [app?.toJSON()].flat().forEach(noteLooseStrings)}>
      <ExpoRoot context={routes} location={address} />
    </Profiler>,
  );
  await waitFor('screen', () => elements()[0]);
}

const pause = () => new Promise((done) => setTimeout(done, 20));

/** Until no call is open, and what the replies drew has started none. */
async function settle() {
  for (let quiet = 0; quiet < 3; quiet = openCalls ? 0 : quiet + 1) await pause();
}

/** Closes the app and gives the warnings, errors and loose strings since the last time. */
export async function close() {
  await settle();
  app?.unmount();
  app = undefined;
  await settle();
  const found = [...faults];
  faults.clear();
  return found;
}

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** What a person reads on an element or hears of it. */
function wordsOf(node: ReactTestInstance): string[] {
  const { value, defaultValue, placeholder, accessibilityLabel, source } = node.props;
  const words = [String(node.type) === 'Text' && textOf(node), value, defaultValue, placeholder, accessibilityLabel, node.props['aria-label'], source?.uri, source?.html];
  return words.filter((one) => typeof one === 'string');
}

/** The native elements, without those of covered screens and other tabs. */
function elements(node: ReactTestInstance | string = app?.toJSON() ? app.root : ''): ReactTestInstance[] {
  if (typeof node === 'string' || node.props['aria-hidden']) return [];
  const inside = node.children.flatMap((child) => elements(child));
  return typeof node.type === 'string' ? [node, ...inside] : inside;
}

async function waitFor<Found>(what: string, look: () => Found | undefined) {
  for (const end = Date.now() + PATIENCE_MS; ; await pause()) {
    const found = look();
    if (found) return found;
    if (faults.size || Date.now() > end)
      throw new Error(`Found no ${what} among: ${summary(elements().flatMap(wordsOf))}`);
  }
}

export const see = (text: string) =>
  waitFor(`"${text}"`, () => elements().find((node) => wordsOf(node).some((words) => words.includes(text))));

/** The last match is that of the popup in front. */
const named = (name: string) => elements().findLast((node) => wordsOf(node).includes(name));

function buttonAround(node?: ReactTestInstance | null): ReactTestInstance | undefined {
  if (!node) return undefined;
  if (!node.props.onClick) return buttonAround(node.parent);
  return node.props.accessibilityState?.disabled ? undefined : node;
}

export async function press(name: string) {
  await settle();
  const button = await waitFor(`button "${name}"`, () => buttonAround(named(name)));
  button.props.onClick({ nativeEvent: {}, stopPropagation() {} });
}

export async function type(name: string, text: string) {
  (await waitFor(`field "${name}"`, () => named(name))).props.onChangeText(text);
}
