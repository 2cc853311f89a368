import type { Page } from '@playwright/test';

type SetLocale = typeof import('../../src/i18n/translator').setLocale;
type Run = (...parts: { exports?: { setLocale?: SetLocale } }[]) => void;
type Define = (run: Run, ...rest: unknown[]) => void;
declare const window: { setLocale: SetLocale };

/**
 * Scenes find their way by English words, so the language changes under the finished scene. No screen offers that
 * there: this takes the translator's own function as the bundle runs its modules, and gives a function that calls it.
 */
export async function prepareLanguageSwitch(page: Page) {
  await page.addInitScript(() => {
    let define: Define;
    const watch: Define = (run, ...rest) => {
      const watched: Run = (...parts) => {
        run(...parts);
        const setLocale = parts[4]?.exports?.setLocale;
        if (setLocale) window.setLocale = setLocale;
      };
      define(watched, ...rest);
    };
    Object.defineProperty(window, '__d', { get: () => watch, set: (given: Define) => (define = given) });
  });
  return (language: string) =>
    page.evaluate((code) => {
      // Decides between Chinese and Japanese letter shapes.
      document.documentElement.lang = code === 'zh' ? 'zh-TW' : code;
      return window.setLocale(code);
    }, language);
}

/**
 * The visible texts that end in "…", break within a word, or reach out of their box or the screen's sides (outside of
 * rows that scroll sideways), and the hints that are longer than their field.
 */
export const cutTexts = (page: Page) =>
  page.evaluate(() => {
    const scrolls = (box: Element | null): boolean =>
      box !== null && (/auto|scroll/.test(getComputedStyle(box).overflowX) || scrolls(box.parentElement));
    const breaksWord = ({ firstChild: node }: Element) =>
      node instanceof Text &&
      [...node.data.matchAll(/[\p{sc=Latin}\p{sc=Cyrillic}]{4,}/gu)].some(({ index, 0: word }) => {
        const range = new Range();
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        return range.getClientRects().length > 1;
      });
    const isCut = (text: Element) => {
      const { left, right, width, height } = text.getBoundingClientRect();
      if (!width) return false;
      const box = text.parentElement!.getBoundingClientRect();
      const { position } = getComputedStyle(text);
      const isClipped = text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 6;
      const leavesBox = left < box.left - 2 || right > box.right + 2 || height > box.height + 4;
      const leavesScreen = (left < -1 && right > 0) || (left < innerWidth && right > innerWidth + 1);
      return (
        isClipped ||
        (leavesBox && position !== 'absolute') ||
        (leavesScreen && !scrolls(text)) ||
        breaksWord(text)
      );
    };
    // Nothing in the page tells how wide the hint of a single line is.
    const pen = document.createElement('canvas').getContext('2d')!;
    const hintIsCut = (field: HTMLInputElement | HTMLTextAreaElement) => {
      if (field.value || !field.clientWidth) return false;
      if (field instanceof HTMLTextAreaElement) return field.scrollHeight > field.clientHeight + 1;
      const { font, paddingLeft, paddingRight } = getComputedStyle(field);
      pen.font = font;
      const room = field.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
      return pen.measureText(field.placeholder).width > room;
    };
    const fields = document.querySelectorAll<HTMLInputElement | HTMLTextAreaElement>('[placeholder]');
    return [
      ...[...document.querySelectorAll('[dir=auto]')].filter(isCut).map((text) => text.textContent ?? ''),
      ...[...fields].filter(hintIsCut).map((field) => field.placeholder),
    ];
  });
