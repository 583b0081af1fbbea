/** What a browser's users expect, where the element is none of the browser's own. Enter presses the rest by itself. */
const keys: Partial<Record<string, string>> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' };

const isKeyOf = (target: EventTarget | null, key: string): target is HTMLElement =>
  target instanceof HTMLElement && keys[target.role ?? ''] === key;

/** Lets Enter open a link, and the space bar tick a box, once for each time that the key is pressed. */
export function pressByKeys(): void {
  let pressed: EventTarget | null = null;
  const early = { capture: true };

  document.addEventListener(
    'keydown',
    (event) => {
      const { key, repeat, target } = event;
      // A held Enter would press a button over and over, and some of them buy or send. In a form it would run from field
      // to field, and send it half empty.
      const isPressedByEnter = target instanceof HTMLButtonElement || target instanceof HTMLInputElement;
      if (repeat && key === 'Enter' && isPressedByEnter) event.preventDefault();
      if (!isKeyOf(target, key)) return;
      // The space bar would scroll the page, too.
      event.preventDefault();
      if (!repeat) pressed = target;
    },
    early,
  );
  document.addEventListener(
    'keyup',
    ({ key, target }) => {
      if (target === pressed && isKeyOf(target, key)) target.click();
      pressed = null;
    },
    early,
  );
}
