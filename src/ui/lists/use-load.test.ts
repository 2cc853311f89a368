/*
 * Drives `useLoad` with a loader whose promises stay open, so each test decides which call is
 * answered, in what order and with what. `mount` renders the hook and records the calls and the
 * loaded records; the tests then compare phase and record after each step.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoad } from './use-load';

/** Each call waits until the test answers it. */
function mount() {
  // In the order asked: `calls[0]` is the load that mounting starts, and a reload or a new `of`
  // adds the next.
  const calls: { of: string; reply: (result?: string | Error) => Promise<void> }[] = [];
  const heard: string[] = [];
  const load = (of: string) =>
    new Promise<string | undefined>((resolve, reject) => {
      calls.push({
        of,
        // Answering with nothing resolves to undefined, which the hook counts as a failure; `act`
        // lets the resulting state settle before the test reads it.
        reply: (result) => act(async () => (result instanceof Error ? reject(result) : resolve(result))),
      });
    });
  const { result, rerender } = renderHook(
    ({ of }: { of: string }) => useLoad({ of, load: () => load(of), onLoaded: (data) => heard.push(data) }),
    { initialProps: { of: 'a' } },
  );
  return {
    calls,
    heard,
    rerender,
    // A function, since `result.current` is replaced as the hook renders and a stored copy would
    // go stale.
    shown: () => [result.current.phase, result.current.data],
    reload: () => act(() => void result.current.reload()),
    append: (more: string) => act(() => result.current.change((data) => data + more)),
  };
}

it.each([
  ['no record', undefined],
  ['a rejection', new Error('Broken reply')],
])('fails on %s, and a retry loads', async (_, failure) => {
  const { calls, shown, reload } = mount();
  expect(shown()).toEqual(['loading', undefined]);
  await calls[0]!.reply(failure);
  expect(shown()).toEqual(['failed', undefined]);

  reload();
  expect(shown()).toEqual(['loading', undefined]);
  await calls[1]!.reply('record');
  expect(shown()).toEqual(['loaded', 'record']);
});

it('keeps the record and its changes through a reload that fails', async () => {
  const { calls, shown, reload, append } = mount();
  append(' too early');
  expect(shown()).toEqual(['loading', undefined]);
  await calls[0]!.reply('record');
  append(', liked');

  reload();
  expect(shown()).toEqual(['loading', 'record, liked']);
  await calls[1]!.reply();
  expect(shown()).toEqual(['failed', 'record, liked']);
});

it('takes only the newest reply, whether older ones come before or after it', async () => {
  const { calls, heard, shown, reload } = mount();
  reload();
  reload();
  // This failure belongs to the first of three calls, so the phase stays at loading for the third.
  await calls[0]!.reply();
  expect(shown()).toEqual(['loading', undefined]);
  await calls[2]!.reply('new');
  await calls[1]!.reply('old');
  expect(shown()).toEqual(['loaded', 'new']);
  expect(heard).toEqual(['new']);
});

it('never shows one record under the id of another', async () => {
  const { calls, shown, reload, rerender } = mount();
  await calls[0]!.reply('record a');
  // The same `of` again starts no load: the second 'a' expected below comes from `reload`.
  rerender({ of: 'a' });
  reload();
  rerender({ of: 'b' });
  expect(calls.map(({ of }) => of)).toEqual(['a', 'a', 'b']);
  await calls[1]!.reply('record a');
  expect(shown()).toEqual(['loading', undefined]);
  await calls[2]!.reply();
  expect(shown()).toEqual(['failed', undefined]);
});
