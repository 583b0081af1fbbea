import { readFileSync, writeFileSync } from 'node:fs';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { decompressFromBase64 } from 'lz-string';
import type { Language } from '@/core/i18n/languages';
import type { FunctionName } from '@/core/server/functions';
import { clearHttpHeaders } from '@/core/server/headers';
import { clearStorage } from '@/core/storage/records';
import { phoneControls } from '@/platform/simulator/controls';
import { changePhone } from '@/platform/simulator/state';
import { App } from '@/shell/App';
import type { Backend } from '@devserver/api/Backend';
import { type Offer, offersOf } from '@devserver/features/coupons/catalogue/offers';
import { localeOf } from '@devserver/localized';
import { loggedErrors } from '../screens/errors';
import { settle, startApp } from '../screens/runningApp';

const PAGE = 'docs/first-server.md';
const LINE_LENGTH = 110;
const COFFEE_AND_PASTRY = 101;
const RANDOM_ID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g;

/** The fields that an answer keeps, in the order of the page. Of a list, its first entry is kept. */
type Kept = true | { [field: string]: Kept };
export type KeptAnswers = Partial<Record<FunctionName, Kept>>;

interface Call {
  name: string;
  params: object;
  answer: unknown;
}

/** The conversation about steps, which every edition holds. */
export const STEP_ANSWERS: KeptAnswers = {
  'screens/home/getSyncStepsBucketParams': {
    syncStepsBucketParams: { timestampToGetStepsFrom: true, bucketDurationMin: true, sendToServerChunkSize: true },
  },
  'screens/home/syncStepsBuckets': {
    isSuccess: true,
    availableStepsForDeposit: true,
    userTodaySteps: true,
    todaySteps: true,
    dailyGoal: true,
    weeklySteps: true,
    weeklyGoal: true,
  },
};

const coupon = { couponTypeId: true, couponTitle: true, businessId: true, businessName: true } as const;

/** What a sign-up by e-mail needs. */
const SIGN_UP_ANSWERS: KeptAnswers = {
  'screens/register/checkemailpassword': { isSuccess: true },
  'screens/register/finishRegistration/V3': {
    isSuccess: true,
    extra: { token: true, userId: true, name: true, coinsTotal: true, segment: { segmentId: true } },
  },
};

/** What sells a coupon for coins. */
export const STORE_ANSWERS: KeptAnswers = {
  'screens/findCouponsNew/getData': { couponTypes: { ...coupon, coins: true } },
  'screens/couponInfo/getData': { isSuccess: true, extra: { ...coupon, activationType: true, couponCoins: true } },
  'screens/couponInfo/purchase': {
    isSuccess: true,
    extra: { couponId: true, activationCode: true, endAtISOstring: true, coinsTotal: true },
  },
};

/** The bought coupons of the editions that list only what can still be used. */
const ACTIVE_COUPON_ANSWERS: KeptAnswers = {
  'screens/myActiveCoupons/getMyActiveCoupons': {
    activeCoupons: { ...coupon, couponId: true, activationType: true, activationCode: true, endAtISOstring: true },
  },
};

/** What carries a user of the editions with such a list from the sign-up to a coupon. */
export const COUPON_ANSWERS: KeptAnswers = {
  ...STEP_ANSWERS,
  ...SIGN_UP_ANSWERS,
  ...STORE_ANSWERS,
  ...ACTIVE_COUPON_ANSWERS,
};

export function keep(value: unknown, kept: Kept): unknown {
  if (kept === true || value === null || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.slice(0, 1).map((item) => keep(item, kept));
  const fields = new Map(Object.entries(value));
  const missing = Object.keys(kept).filter((name) => !fields.has(name));
  if (missing.length > 0) throw new Error(`The development server sends no ${missing.join()}.`);
  return Object.fromEntries(Object.entries(kept).map(([name, inner]) => [name, keep(fields.get(name), inner)]));
}

/** JSON with each record that fits on one line. */
function print(value: unknown, space = ''): string {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value);
  const inner = `${space}  `;
  const isList = Array.isArray(value);
  const parts = Object.entries(value).map(([name, held]) => `${isList ? '' : `"${name}": `}${print(held, inner)}`);
  const [start, end] = isList ? ['[', ']'] : ['{ ', ' }'];
  const line = parts.length > 0 ? start + parts.join(', ') + end : start.trim() + end.trim();
  if (line.length + space.length < LINE_LENGTH && !line.includes('\n')) return line;
  return `${start.trim()}\n${inner}${parts.join(`,\n${inner}`)}\n${space}${end.trim()}`;
}

/** Shows what the packed texts hold. */
function unpack(params: object): string {
  const packed = Object.entries(params).find(([name]) => name === 'dataPointsJsonString')?.[1];
  const points: unknown = typeof packed === 'string' ? JSON.parse(decompressFromBase64(packed)) : undefined;
  return Array.isArray(points) && points.length > 0
    ? `\n\nThe packed list, of which this is the first entry:\n\n\`\`\`json\n${print(points.slice(0, 1))}\n\`\`\``
    : '';
}

/**
 * Walks through the whole app against a server that answers no more than `answers` names, and `{}` to every other call.
 * So the page that comes of it shows all that a first server needs.
 */
export class Conversation {
  private readonly parts: string[] = [];
  /** Calls, and what the server said without one. */
  private readonly events: (Call | string)[] = [];
  private readonly told = new Set<string>();

  constructor(
    private readonly title: string,
    private readonly answers: KeptAnswers,
  ) {}

  /** One thing that the user does, and the calls that follow from it: all, or those that an earlier chapter lacks. */
  async step(title: string, text: string, act: () => Promise<unknown>, ...only: FunctionName[]): Promise<void> {
    this.events.length = 0;
    await act();
    await settle();
    expect(loggedErrors()).toEqual([]);
    const isTold = ({ name }: Call) => only.length === 0 || only.some((told) => told === name);
    const events = this.events.filter((event) => typeof event === 'string' || isTold(event));
    const isEmpty = (event: Call | string) => typeof event !== 'string' && print(event.answer) === '{}';
    const listings = events.flatMap((event) => (isEmpty(event) ? [] : this.tell(event)));
    const others = new Set(
      events.flatMap((event) => (typeof event !== 'string' && isEmpty(event) ? `\`${event.name}\`` : [])),
    );
    this.parts.push(
      `### ${title}`,
      text,
      ...listings,
      ...(others.size > 0 ? [`Answered with \`{}\`: ${[...others].join(', ')}.`] : []),
    );
  }

  /** Notes what the server says without having been asked. */
  note(text: string, value: unknown): void {
    this.events.push(`${text}\n\n\`\`\`json\n${print(value)}\n\`\`\``);
  }

  private tell(event: Call | string): string[] {
    if (typeof event === 'string') return [event];
    const { name, params, answer } = event;
    const text = `\`\`\`http\nPOST ${name}\n${print(params)}\n\n200\n${print(answer)}\n\`\`\`${unpack(params)}`
      .replaceAll(RANDOM_ID, '0b8f5c1e-7d42-4c8e-9a35-61f0e2d9b7a4')
      .replaceAll(/("dataPointsJsonString": ".{24})[^"]+/g, '$1…');
    if (this.told.has(text)) return [];
    this.told.add(text);
    return [text];
  }

  /** Starts the app for the first time, on a phone that allows everything. */
  start = (language: Language = 'en') =>
    startApp({
      user: 'none',
      prepare: async (server) => {
        await clearStorage();
        const permissions = ['steps', 'motion', 'heartRate', 'location', 'notifications'] as const;
        changePhone({
          stepsRecordedFrom: 0,
          permissions: Object.fromEntries(permissions.map((name) => [name, 'granted'])),
        });
        // The development server takes a new phone's user for a Hebrew speaker.
        server.amend('getAppStartData', (answer) => Object.assign(answer, { localeInfo: localeOf(language) }));
        this.listen(server, language);
      },
    });

  private listen(server: Backend, language: Language): void {
    const receive = server.receive.bind(server);
    server.receive = async (name, params, headers) => {
      // The headers name the language only after a log-in.
      const reply = await receive(name, params, { 'accept-language': language, ...headers });
      if (reply === 'drop' || reply.status !== 200) throw new Error(`${name} failed.`);
      const kept = this.answers[name as FunctionName];
      const answer = kept ? keep(reply.body, kept) : {};
      if (!['locator', 'probe', 'logs'].includes(name)) this.events.push({ name, params: Object(params), answer });
      return { ...reply, body: answer };
    };
  }

  /** Puts the conversation into its chapter of the page, or only checks that it stands there. */
  finish(): void {
    const page = readFileSync(PAGE, 'utf8');
    const [before = '', rest = ''] = page.split(`\n## ${this.title}\n`);
    const after = rest.slice(rest.indexOf('\n## ') + 1 || rest.length);
    const chapter = `\n## ${this.title}\n\n${this.parts.join('\n\n')}\n${after && `\n${after}`}`;
    if (process.env.UPDATE_DOCS) writeFileSync(PAGE, before + chapter);
    else expect(page).toBe(before + chapter);
  }
}

export async function press(testId: string): Promise<void> {
  await fireEvent.press(screen.getAllByTestId(testId, { includeHiddenElements: true })[0]!);
  await settle();
}

export async function enter(testId: string, text: string): Promise<void> {
  await fireEvent.changeText(screen.getByTestId(testId), text);
}

/** What the phone does when the app asks to be started again. */
export async function restart(): Promise<void> {
  await cleanup();
  clearHttpHeaders();
  await render(<App />);
  await settle();
}

/** Puts an offer first in the store, where `buyCoupon` finds it. */
export function putFirst({ world }: Backend, couponTypeId: number, changes: Partial<Offer> = {}): void {
  const offers = offersOf(world);
  const index = offers.findIndex((offer) => offer.couponTypeId === couponTypeId);
  offers.unshift(...offers.splice(index, 1).map((offer) => Object.assign(offer, changes)));
}

/** Puts a coupon first that the coins of the first walk pay for. */
export const putCheapCouponFirst = (server: Backend) => putFirst(server, COFFEE_AND_PASTRY, { coins: 60 });

/** From the list of coupons through the purchase of its first one, and back to that list. */
export async function buyCoupon(): Promise<void> {
  await press('couponCard');
  await press('purchaseButton');
  await press('confirmPurchase');
  await press('afterPurchaseClose');
  await act(async () => phoneControls.pressBack());
}
