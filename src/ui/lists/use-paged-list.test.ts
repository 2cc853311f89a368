/*
 * Runs `usePagedList` against a fake service that queues its calls, so the tests can answer, fail,
 * delay or reorder replies at will. `start` mounts the hook, which at once queues the call for
 * page 1; a test answers that one before it scrolls, reloads or removes rows. The list of pages
 * asked for is checked as well as the rows, since a wrong reading position shows there first.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { usePagedList, type Page } from './use-paged-list';

interface Row {
  id: number;
  name?: string;
}

/**
 * The fake service's page size. The hook is never given it and goes by what each reply holds.
 */
const SIZE = 20;
const idOf = (row: Row) => row.id;
const ids = (rows: readonly Row[]) => rows.map(idOf);
const upTo = (count: number) => Array.from({ length: count }, (_, index) => ({ id: index + 1 }));

/** A service with 45 rows. Each reply waits until it is let go. */
function service(rows: Row[] = upTo(45)) {
  const waiting: { page: number; reply: (result?: Page<Row> | Error) => Promise<void> }[] = [];
  const asked: number[] = [];
  return {
    rows,
    asked,
    waiting,
    load: (page: number) => {
      asked.push(page);
      return new Promise<Page<Row> | undefined>((resolve, reject) => {
        const reply = (result?: Page<Row> | Error) =>
          act(async () => (result instanceof Error ? reject(result) : resolve(result)));
        waiting.push({ page, reply });
      });
    },
    /** Answers the oldest open call as the service stands now. */
    answer: () => {
      const call = waiting.shift();
      if (!call) throw new Error('No call waits');
      // Page 3 of 45 rows is `slice(40, 60)`: 5 rows, so it ends the list. With exactly 20 rows
      // page 1 is full and does not, and only an empty page 2 tells.
      const items = rows.slice((call.page - 1) * SIZE, call.page * SIZE);
      return call.reply({ items, ended: items.length < SIZE });
    },
    fail: () => waiting.shift()!.reply(),
  };
}

const start = (from = service()) => {
  const { result, rerender } = renderHook(
    ({ of }: { of?: string }) => usePagedList({ load: from.load, idOf, of }),
    { initialProps: {} },
  );
  return { from, list: result, show: (of: string) => rerender({ of }) };
};

test('45 rows: each once, though page 2 fails first and the end is reached again and again', async () => {
  const { from, list } = start();
  expect(list.current.phase).toBe('first');
  await from.answer();
  await act(async () => void list.current.loadMore());
  await from.fail();
  expect(list.current.phase).toBe('moreFailed');
  expect(list.current.items).toHaveLength(20);
  for (let page = 2; page <= 3; page++) {
    await act(async () => {
      void list.current.loadMore();
      // Finds the position busy and returns, so the page is asked for once.
      void list.current.loadMore();
    });
    await from.answer();
  }
  await act(async () => void list.current.loadMore());
  expect(from.asked).toEqual([1, 2, 2, 3]);
  expect(ids(list.current.items)).toEqual(ids(from.rows));
  expect(list.current.phase).toBe('idle');
});

test('a reload makes the page before it void', async () => {
  const { from, list } = start();
  await from.answer();
  await act(async () => void list.current.loadMore());
  // Taken out of the queue, so that the next `answer` goes to the reload instead.
  const slow = from.waiting.shift()!;
  await act(async () => void list.current.reload());
  expect(list.current.phase).toBe('refreshing');
  await from.answer();
  // The reload has put a new position in place and this reply belongs to the old one: its rows are
  // dropped, and page 2 has to be asked for again.
  await slow.reply({ items: from.rows.slice(20, 40), ended: false });
  expect(ids(list.current.items)).toEqual(ids(from.rows.slice(0, 20)));
  await act(async () => void list.current.loadMore());
  expect(from.asked).toEqual([1, 2, 1, 2]);
});

test.each([
  ['answers nothing', undefined],
  ['throws', new Error('offline')],
])('a first page that %s is no empty list', async (_, failure) => {
  const { from, list } = start();
  await from.waiting.shift()!.reply(failure);
  expect(list.current).toMatchObject({ phase: 'firstFailed', items: [] });
  await act(async () => void list.current.reload());
  expect(list.current.phase).toBe('first');
  await from.answer();
  expect(list.current.items).toHaveLength(20);
});

test.each([1, 2])(
  'a failed reload keeps the rows and the place behind them, pulled %i times',
  async (pulls) => {
    const { from, list } = start();
    await from.answer();
    for (let pull = 0; pull < pulls; pull++) await act(async () => void list.current.reload());
    // Of two pulls only the later one's failure counts; it restores the position of the shown
    // rows, whose next page is 2.
    while (from.waiting.length) await from.fail();
    expect(list.current).toMatchObject({ phase: 'idle', items: from.rows.slice(0, 20) });
    await act(async () => void list.current.loadMore());
    expect(from.asked.slice(1 + pulls)).toEqual([2]);
  },
);

test('an empty page leaves the list object alone and ends the list', async () => {
  const { from, list } = start(service(upTo(20)));
  await from.answer();
  const before = list.current.items;
  await act(async () => void list.current.loadMore());
  await from.answer();
  // Identity, not equality: the hook hands back the very array it had when nothing is new.
  expect(list.current.items).toBe(before);
  await act(async () => void list.current.loadMore());
  expect(from.asked).toEqual([1, 2]);
});

test('after a delete no row is skipped, and the deleted one does not return', async () => {
  const { from, list } = start();
  await from.answer();
  await act(async () => list.current.remove(3));
  // The service drops id 3 as well, so row 21 moves up to the end of page 1. Asking straight for
  // page 2 would start at id 22 and miss it.
  from.rows.splice(2, 1);
  await act(async () => void list.current.loadMore());
  // The last page read comes once more; it brings row 21.
  await from.answer();
  await act(async () => void list.current.loadMore());
  await from.answer();
  expect(from.asked).toEqual([1, 1, 2]);
  expect(ids(list.current.items)).toEqual(ids(from.rows.slice(0, 40)));
});

test('a deleted row stays away though the service still sends it', async () => {
  const { from, list } = start(service(upTo(30)));
  await from.answer();
  await act(async () => list.current.remove(20));
  await act(async () => void list.current.loadMore());
  await from.answer();
  // Nothing new on the page read again: the next one is asked for by itself.
  await from.answer();
  // Page 1, read again, holds only known rows and the removed 20, so it counts as stale and the
  // hook goes on to page 2.
  expect(from.asked).toEqual([1, 1, 2]);
  expect(ids(list.current.items)).toEqual(ids(from.rows).filter((id) => id !== 20));
});

test('taking out the last shown row asks for more', async () => {
  const { from, list } = start(service(upTo(21)));
  await from.answer();
  // `splice` takes ids 1 to 20 from the service before the first `remove`. The twentieth removal
  // leaves no row, which starts another read of page 1, where 21 now stands.
  await act(async () => from.rows.splice(0, 20).forEach((row) => list.current.remove(row.id)));
  expect(list.current.phase).toBe('more');
  await from.answer();
  expect(ids(list.current.items)).toEqual([21]);
});

test('rows are added once, changed, and put back in their place', async () => {
  const { from, list } = start(service(upTo(3)));
  await from.answer();
  act(() => list.current.add({ id: 9 }));
  act(() => list.current.add({ id: 9, name: 'nine' }));
  act(() => list.current.change(2, { name: 'two' }));
  act(() => list.current.remove(1));
  act(() => list.current.add({ id: 1 }, 1));
  // Id 9 is replaced, not doubled. Row 1 goes in at index 1 of 9, 2, 3, hence the order 9, 1, 2,
  // 3.
  expect(list.current.items).toEqual([{ id: 9, name: 'nine' }, { id: 1 }, { id: 2, name: 'two' }, { id: 3 }]);
});

test('a page that the service repeats for ever is the end', async () => {
  const { from, list } = start();
  const same = { items: upTo(20), ended: false };
  await from.waiting.shift()!.reply(same);
  await act(async () => void list.current.loadMore());
  // A repeat that brings nothing new asks for the next page by itself. Pages 2, 3 and 4 make three
  // stale ones, which ends the list after four calls.
  while (from.waiting.length) await from.waiting.shift()!.reply(same);
  await act(async () => void list.current.loadMore());
  expect(from.asked.length).toBeLessThan(6);
  expect(list.current).toMatchObject({ phase: 'idle', items: upTo(20) });
});

test('another tab starts anew, and a late reply of the last one does not fall into it', async () => {
  const { from, list, show } = start();
  // The first tab's call is held back; the next in the queue is then the one for 'other'.
  const old = from.waiting.shift()!;
  show('other');
  await from.waiting.shift()!.reply({ items: [{ id: 100 }], ended: true });
  await old.reply({ items: upTo(20), ended: false });
  await waitFor(() => expect(ids(list.current.items)).toEqual([100]));
});
