import type { Locator, Page } from '@playwright/test';

/** What is waited for: an element, with a text in it if one is given. */
interface Sight {
  selector: string;
  text?: string;
}

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  flags: number;
  memoizedProps?: {
    item?: { msg_id?: string };
    comment?: { commentId?: string };
    post?: { post_id?: string };
    onChangeText?: unknown;
    accessibilityLabel?: string;
  } | null;
}

declare global {
  /** The page's time at the end of the first frame that shows it. */
  var timeOf: (sight: Sight) => Promise<number>;
  var sighting: Promise<number>;
  var tappedAt: number;
  /** The messages, posts, comments or text fields in which a component has run. */
  var drawn: Set<string>;
}

/** Times are taken inside the page: the way to the test runner and back would be most of each. */
export const watchSights = (page: Page, atStart?: Sight) =>
  page.addInitScript((first) => {
    addEventListener('pointerup', (event) => (globalThis.tappedAt = event.timeStamp), true);
    globalThis.timeOf = ({ selector, text = '' }) =>
      new Promise((resolve) => {
        const isSeen = (element: Element) => element.textContent?.includes(text) && element.checkVisibility();
        const look = () => {
          // From the end, where a new message stands: looking must not cost more in a long chat.
          if ([...document.querySelectorAll(selector)].slice(-5).some(isSeen))
            setTimeout(() => resolve(performance.now()));
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      });
    if (first) globalThis.sighting = timeOf(first);
  }, atStart);

/** Milliseconds from lifting the finger off `target` until something is seen. */
export async function afterTap(target: Locator, sight: Sight) {
  const page = target.page();
  await page.evaluate((wanted) => void (globalThis.sighting = timeOf(wanted)), sight);
  await target.click();
  return page.evaluate(async () => (await sighting) - tappedAt);
}

/** Listens where React's developer tools do, which works in a release build too. */
const watchDrawing = (page: Page, watched: 'bubbles' | 'fields') =>
  page.addInitScript((kind) => {
    const PERFORMED_WORK = 1;
    globalThis.drawn = new Set();
    const nameOf = ({ memoizedProps: props }: Fiber) =>
      kind === 'bubbles'
        ? (props?.item?.msg_id ?? props?.post?.post_id ?? props?.comment?.commentId)
        : props?.onChangeText
          ? props.accessibilityLabel
          : undefined;
    function walk(first: Fiber | null, inside?: string) {
      for (let fiber = first; fiber; fiber = fiber.sibling) {
        const name = inside ?? nameOf(fiber);
        if (name && fiber.flags & PERFORMED_WORK) drawn.add(name);
        // Where the children are those of the last drawing, nothing below has run.
        if (fiber.child !== fiber.alternate?.child) walk(fiber.child, name);
      }
    }
    Object.assign(globalThis, {
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => walk(root.current),
      },
    });
  }, watched);

export const watchBubbles = (page: Page) => watchDrawing(page, 'bubbles');
export const watchFields = (page: Page) => watchDrawing(page, 'fields');

/** Megabytes that the page holds on to. */
export async function heap(page: Page) {
  const tools = await page.context().newCDPSession(page);
  await tools.send('HeapProfiler.collectGarbage');
  await tools.send('HeapProfiler.collectGarbage');
  return (await tools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}
