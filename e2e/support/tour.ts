import { expect, type Page } from '@playwright/test';
import type { Edition } from '@/platform/settings/types';
import type { Backend } from '@devserver/api/Backend';
import type { Language } from '@devserver/localized';
import type { App, OpenOptions } from './App';
import { arePicturesLoaded, findFlaws } from './inspect';
import { test } from './test';

// Long enough for a screen or modal to finish sliding in.
const TRANSITION_MS = 400;

interface Visit {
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
  open?: OpenOptions;
  /** Changes the server's data before the app starts. */
  prepare?(server: Backend, edition: Edition): void;
  /** Walks through the screens. One visit should take several shots: starting the app is the slow part. */
  visit(visit: Visit): Promise<void>;
}

async function takeShot(page: Page, path: string): Promise<void> {
  await page.waitForTimeout(TRANSITION_MS);
  await expect.poll(() => page.evaluate(arePicturesLoaded), 'the pictures load').toBe(true);
  await page.screenshot({ path });
  expect.soft(await page.evaluate(findFlaws), path).toEqual([]);
}

/** Visits each stop in each of its editions and languages. The pictures go to `build/tour/<feature>/`. */
export function tour(feature: string, stops: TourStop[]): void {
  for (const stop of stops) {
    for (const edition of stop.editions) {
      for (const language of stop.languages ??
        (edition === 'MEROVA' ? (['he', 'en', 'ar'] as const) : (['he', 'en'] as const))) {
        test(`${feature}: ${stop.name} (${edition}, ${language})`, async ({ app, server }) => {
          stop.prepare?.(server, edition);
          await app.open({ ...stop.open, edition, language });
          const shot = (name: string) =>
            takeShot(app.page, `build/tour/${feature}/${name}.${edition.toLowerCase()}.${language}.png`);
          await stop.visit({ app, server, edition, shot });
        });
      }
    }
  }
}
