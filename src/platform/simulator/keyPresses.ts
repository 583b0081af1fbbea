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
      // The browser would press its own buttons over and over while Enter is held, and some of them buy or send.
      if (repeat && key === 'Enter' && target instanceof HTMLButtonElement) event.preventDefault();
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
