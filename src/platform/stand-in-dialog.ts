interface StandIn {
  title: string;
  message?: string;
  picture?: string;
  button: string;
}

const CARD =
  'border:0;border-radius:20px;padding:24px;width:280px;box-sizing:border-box;background:#fff;color:#2c2126;' +
  'font:14px/21px OpenSans-Regular,sans-serif;white-space:pre-line;overflow-wrap:anywhere';
const TITLE = 'font:17px/24px OpenSans-Semibold,sans-serif;margin-bottom:8px';
const BUTTON =
  'display:block;margin:20px 0 0 auto;border:0;background:none;color:#b72a52;padding:12px;cursor:pointer;' +
  'font:14px OpenSans-Semibold,sans-serif';

/** Browser build only: plays the part of a system dialog. Resolves when it is closed. */
export function showStandIn({ title, message, picture, button }: StandIn): Promise<void> {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = CARD;

  const add = (tag: 'div' | 'button' | 'img', css: string, text = '') => {
    const element = document.createElement(tag);
    element.style.cssText = css;
    element.textContent = text;
    dialog.append(element);
    return element;
  };
  add('div', TITLE, title);
  if (message) add('div', '', message);
  if (picture) add('img', 'width:100%;border-radius:12px').setAttribute('src', picture);
  add('button', BUTTON, button).onclick = () => dialog.close();

  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      resolve();
    };
  });
}
