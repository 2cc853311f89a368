/**
 * Builds a modal HTML dialog from a title and optional text, picture and rows, and reports through
 * a promise how it ended. One helper appends the parts, so the order of its calls is the order on
 * screen. Both the rows and the button end in the dialog's close event, whose handler removes the
 * element and settles the promise.
 */
interface StandIn {
  title: string;
  message?: string;
  picture?: string;
  /** Rows to choose from. */
  choices?: { title: string; detail: string }[];
  /** Closes the dialog without a choice. */
  button: string;
}

const CARD =
  'border:0;border-radius:20px;padding:24px;width:280px;box-sizing:border-box;background:#fff;color:#2c2126;' +
  'font:14px/21px OpenSans-Regular,sans-serif;white-space:pre-line;overflow-wrap:anywhere';
const TITLE = 'font:17px/24px OpenSans-Semibold,sans-serif;margin-bottom:8px';
const ROW =
  'display:flex;align-items:center;gap:12px;width:100%;border:0;border-top:1px solid #eadcd9;background:none;' +
  'color:inherit;font:inherit;text-align:start;padding:12px 0;cursor:pointer';
const LETTER =
  'flex:none;width:36px;height:36px;border-radius:18px;background:#fbdde3;color:#b72a52;' +
  'font:16px/36px OpenSans-Semibold,sans-serif;text-align:center';
const BUTTON =
  'display:block;margin:20px 0 0 auto;border:0;background:none;color:#b72a52;padding:12px;cursor:pointer;' +
  'font:14px OpenSans-Semibold,sans-serif';

/** Browser build only: plays the part of a system dialog. Resolves when it is closed, with the chosen row if any. */
export function showStandIn({
  title,
  message,
  picture,
  choices = [],
  button,
}: StandIn): Promise<number | undefined> {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = CARD;
  let chosen: number | undefined;

  // Appends to the dialog unless another parent is given. The text goes in as `textContent`, so
  // markup inside a message is shown as typed and not parsed.
  const add = (
    tag: 'div' | 'span' | 'button' | 'img',
    css: string,
    text = '',
    parent: HTMLElement = dialog,
  ) => {
    const element = document.createElement(tag);
    element.style.cssText = css;
    element.textContent = text;
    parent.append(element);
    return element;
  };
  add('div', TITLE, title);
  if (message) add('div', choices.length ? 'margin-bottom:16px' : '', message);
  if (picture) add('img', 'width:100%;border-radius:12px').setAttribute('src', picture);
  for (const [index, choice] of choices.entries()) {
    const row = add('button', ROW);
    add('span', LETTER, choice.title.charAt(0), row);
    const lines = add('span', 'min-width:0', '', row);
    add('span', 'display:block;font-family:OpenSans-Semibold,sans-serif', choice.title, lines);
    add('span', 'display:block;color:#6b5a62;font-size:12px', choice.detail, lines);
    row.onclick = () => {
      // Set before closing, because the close handler hands on this value. The first row gives 0,
      // so a caller has to compare with undefined and not test for truth.
      chosen = index;
      dialog.close();
    };
  }
  add('button', BUTTON, button).onclick = () => dialog.close();

  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    // Escape can close a modal dialog as well; `chosen` is then still undefined, just as after the
    // button.
    dialog.onclose = () => {
      dialog.remove();
      resolve(chosen);
    };
  });
}
