import { expect, type Page } from '@playwright/test';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import type { Language } from '@devserver/localized';
import { findUnspokenControls } from './accessibility';
import type { App, OpenOptions } from './App';
import { arePicturesLoaded, findFlaws } from './inspect';
import { test } from './test';

// Long enough for a screen or modal to finish sliding in.
const TRANSITION_MS = 400;

export interface Visit {
  app: App;
  server: Backend;
  edition: Edition;
  /** Checks the screen as it is now and saves its picture. Wait for its content first. */
  shot(name: string): Promise<void>;
}

export interface TourStop {
  name: string;
  /** The editions in which these screens look different. */
  editions: Edition[];
  /** Hebrew and English by default, and Arabic too in Merova, where it can be chosen. */
  languages?: Language[];
  /** The editions that are visited once more, in Hebrew, on a phone of 360 x 640. For the main screens. */
  onSmallPhone?: Edition[];
  open?: OpenOptions;
  /** Changes the server's data before the app starts. */
  prepare?(server: Backend, edition: Edition): void;
  /** Walks through the screens. One visit should take several shots: starting the app is the slow part. */
  visit(visit: Visit): Promise<void>;
}

interface Variant {
  edition: Edition;
  language: Language;
  isSmall: boolean;
}

const SMALL_PHONE = { width: 360, height: 640 };

function variantsOf({ editions, languages, onSmallPhone = [] }: TourStop): Variant[] {
  const languagesOf = (edition: Edition): Language[] =>
    languages ?? (edition === 'MEROVA' ? ['he', 'en', 'ar'] : ['he', 'en']);

  return [
    ...editions.flatMap((edition) => languagesOf(edition).map((language) => ({ edition, language, isSmall: false }))),
    ...onSmallPhone.map((edition) => ({ edition, language: 'he' as const, isSmall: true })),
  ];
}

async function takeShot(page: Page, path: string, checksControls: boolean): Promise<void> {
  await page.waitForTimeout(TRANSITION_MS);
  await expect.poll(() => page.evaluate(arePicturesLoaded), 'the pictures load').toBe(true);
  await page.screenshot({ path: `${path}.png` });
  // A pager that turns by itself may be caught in mid-slide; a real flaw stays.
  await expect
    .configure({ soft: true })
    .poll(() => page.evaluate(findFlaws), path)
    .toEqual([]);
  if (checksControls) expect.soft(await findUnspokenControls(page), path).toEqual([]);
}

/** Visits each stop in each of its editions and languages. The pictures go to `build/tour/<feature>/`. */
export function tour(feature: string, stops: TourStop[]): void {
  for (const stop of stops) {
    const variants = variantsOf(stop);
    for (const variant of variants) {
      const { edition, language, isSmall } = variant;
      const words = [edition, language, ...(isSmall ? ['small'] : [])];
      // Names and roles are the same in every language.
      const checksControls = variant === variants.find((other) => other.edition === edition);

      test(`${feature}: ${stop.name} (${words.join(', ')})`, async ({ app, server }) => {
        if (isSmall) await app.page.setViewportSize(SMALL_PHONE);
        stop.prepare?.(server, edition);
        await app.open({ ...stop.open, edition, language });
        const shot = (name: string) =>
          takeShot(app.page, `build/tour/${feature}/${name}.${words.join('.').toLowerCase()}`, checksControls);
        await stop.visit({ app, server, edition, shot });
      });
    }
  }
}
