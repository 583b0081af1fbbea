import { expect, type Locator, type Page } from '@playwright/test';
import type { FunctionName, ParamsOf } from '@/core/server/functions';
import type { PhoneControls } from '@/platform/simulator/types';
import type { Backend } from '@devserver/api/Backend';
import { type Language, ownLanguageOf } from '@devserver/localized';
import type { PhoneName } from '@devserver/phones';
import type { Start } from '@devserver/phoneSetup';
import { holdTimers } from './holdTimers';

export interface OpenOptions extends Partial<Start> {
  os?: PhoneName;
  /** Shows this page of the component gallery in place of the app. */
  gallery?: string;
}

// After a reload, a browser clock forwarded by over 2^31 ms in all (25 days) fires no timer. Longer spans set its date.
const LONGEST_FORWARD_MS = 86_400_000;

type Remote<Controls> = {
  [Name in keyof Controls]: Controls[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Promise<Result>
    : never;
};

/** The app in the browser, as a test drives it. */
export class App {
  language: Language = 'en';

  /** The simulated phone's controls. */
  readonly phone = new Proxy({} as Remote<PhoneControls>, {
    get:
      (_target, name: keyof PhoneControls) =>
      (...args: unknown[]) =>
        this.page.evaluate(([method, values]) => Reflect.apply(phone[method], phone, values), [name, args] as const),
  });

  constructor(
    readonly page: Page,
    private readonly server: Backend,
  ) {}

  /** Installs and starts the app: by default Pendrix on Android, in English, signed in as the demo member. */
  async open(options: OpenOptions = {}): Promise<void> {
    const { edition = 'PENDRIX', user = 'demo', os = 'android', content, gallery, phone, settings, stored } = options;
    // An explicit `language: undefined` leaves the choice to the edition.
    const language = 'language' in options ? options.language : 'en';
    this.language = language ?? ownLanguageOf(edition);

    const query = new URLSearchParams({ user, os, ...(language && { lang: language }), ...(content && { content }) });
    if (gallery !== undefined) query.set('gallery', gallery);
    for (const [name, value] of Object.entries({ phone, settings, stored })) {
      if (value) query.set(name, JSON.stringify(value));
    }
    await this.page.goto(`${this.server.world.origin}/app/${edition.toLowerCase()}/?${query}`);
  }

  /** Opens a route directly, once the app has started. Journeys go there by tapping, as a user does. */
  async goTo(route: string, params?: object): Promise<void> {
    await this.phone.navigate(route, params);
  }

  button(name: string | RegExp): Locator {
    return this.page.getByRole('button', { name, exact: typeof name === 'string' });
  }

  /** The visible element with this text. */
  text(text: string | RegExp): Locator {
    return this.page.getByText(text).filter({ visible: true });
  }

  /** The visible element with this `testID`. */
  id(testId: string): Locator {
    return this.page.getByTestId(testId).filter({ visible: true });
  }

  /** Taps a field, given by its `testID` or as a locator, and types behind what it holds, key by key. */
  async type(field: string | Locator, text: string): Promise<void> {
    await this.tapBehindText(field);
    await this.page.keyboard.type(text);
  }

  /** The same, once Backspace has erased what the field holds. */
  async retype(field: string | Locator, text: string): Promise<void> {
    const input = await this.tapBehindText(field);
    for (let left = (await input.inputValue()).length; left > 0; left -= 1) await this.page.keyboard.press('Backspace');
    await this.page.keyboard.type(text);
  }

  /** Moves the phone's and the server's clock, firing each timer that falls due at most once. */
  async passTime(milliseconds: number): Promise<void> {
    this.server.world.advance(milliseconds);
    const forwarded = Math.min(milliseconds, LONGEST_FORWARD_MS);
    if (forwarded < milliseconds) {
      await this.page.clock.setSystemTime((await this.page.evaluate(() => Date.now())) + milliseconds - forwarded);
    }
    await this.page.clock.fastForward(forwarded);
  }

  /** For what leaves by itself: a timer of 600 ms or more that is set during `work` does not fire before its end. */
  async holdingTimers(work: () => Promise<void>): Promise<void> {
    const hold = await this.page.evaluateHandle(holdTimers);
    await work();
    await hold.evaluate(({ release }) => release());
  }

  /** Waits until the server has got this call, and gives its latest parameters. */
  async sent<Name extends FunctionName>(name: Name): Promise<ParamsOf<Name>> {
    await expect.poll(() => this.server.callsTo(name).length, `"${name}" is called`).toBeGreaterThan(0);
    return this.server.callsTo(name).at(-1) as ParamsOf<Name>;
  }

  /** What the app handed to the phone, by kind: `link`, `share`, `copy`, `sound`, `dialog`, `restart`. */
  async activity(kind: string): Promise<string[]> {
    const { activity } = await this.phone.read();
    return activity.filter((entry) => entry.kind === kind).map((entry) => entry.detail);
  }

  /** Runs an action that restarts the app, and waits for the new start. */
  async restartBy(action: () => Promise<unknown> = () => this.page.reload()): Promise<void> {
    await Promise.all([this.page.waitForEvent('load'), action()]);
  }

  private async tapBehindText(field: string | Locator): Promise<Locator> {
    const input = typeof field === 'string' ? this.id(field) : field;
    const position = await input.evaluate((element) => ({
      x: getComputedStyle(element).direction === 'rtl' ? 2 : element.clientWidth - 2,
      y: element.clientHeight - 2,
    }));
    await input.click({ position });
    return input;
  }
}
