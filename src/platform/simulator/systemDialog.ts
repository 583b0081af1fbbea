import { hasDocument } from './setup';
import { readPhone, recordActivity } from './state';

interface Question {
  title: string;
  message?: string;
  buttons: string[];
  isDismissible?: boolean;
}

/** Android cuts a heading after its second line. */
const TWO_LINES = 'display:-webkit-box;-webkit-box-orient:vertical;-webkit-line-clamp:2;overflow:hidden';

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.textContent = text;
  return node;
}

/** A dialog of the phone's own. Resolves to the index of the button pressed, or null when it is dismissed. */
export function showSystemDialog({ title, message = '', buttons, isDismissible }: Question): Promise<number | null> {
  recordActivity('dialog', [title, message].filter(Boolean).join('\n'));
  if (!hasDocument) return Promise.resolve(null);

  const dialog = element(
    'dialog',
    'width:min(300px,80vw);padding:22px 22px 10px;border:0;border-radius:24px;color:#1c1b1f;' +
      'font:15px/1.4 system-ui,sans-serif;box-shadow:0 0 0 100vmax #0006;overflow-wrap:anywhere',
  );
  dialog.role = 'alertdialog';
  dialog.dir = 'auto';
  dialog.ariaLabel = title || message;
  const row = element('div', 'display:flex;flex-wrap:wrap;justify-content:end;gap:4px;margin-top:12px');
  const cut = readPhone().os === 'android' ? TWO_LINES : '';
  if (title) dialog.append(element('h2', `margin:0 0 8px;font-size:18px;${cut}`, title));
  dialog.append(element('p', 'margin:0;color:#49454f;white-space:pre-line', message), row);

  return new Promise((resolve) => {
    const close = (answer: number | null) => {
      dialog.remove();
      resolve(answer);
    };
    buttons.forEach((text, index) => {
      const style =
        'padding:10px 12px;border:0;background:none;color:#1a56db;font:inherit;font-weight:600;cursor:pointer';
      row.appendChild(element('button', style, text)).addEventListener('click', () => close(index));
    });
    dialog.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      event.stopPropagation();
      if (isDismissible) close(null);
    });
    document.body.append(dialog);
    dialog.showModal();
  });
}
