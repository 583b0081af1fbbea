import type { App } from '../../e2e/support/App';

const QUIET_MS = 400;

/** Waits until no element has come or gone for a while: the screen has loaded and drawn all that it will. */
export function settle({ page }: App, quietMs = QUIET_MS): Promise<void> {
  return page.evaluate(async (pause) => {
    const countElements = () => document.getElementsByTagName('*').length;
    let before;
    do {
      before = countElements();
      await new Promise((resolve) => setTimeout(resolve, pause));
    } while (countElements() !== before);
  }, quietMs);
}

/** Starts an edition, and waits until its home has loaded and is at rest. */
export async function openHome(app: App, options?: Parameters<App['open']>[0]): Promise<void> {
  await app.open(options);
  await app.page
    .getByTestId(/^CarouselItem-/)
    .first()
    .waitFor();
  await settle(app);
}

export async function openFloor(app: App): Promise<void> {
  await app.open();
  await app.id('floorRow').first().waitFor();
  await settle(app);
}
