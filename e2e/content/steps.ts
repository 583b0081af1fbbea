import { expect } from '@playwright/test';
import type { App } from '../support/App';

const STEP_SECONDS = 15;

const waitForText = (app: App) => app.id('articleHtml').locator('iframe').contentFrame().getByRole('heading').waitFor();

/** Opens an item of the list in view, and waits for its text. */
export async function openItem(app: App, id: number): Promise<void> {
  await app.id(`articleCard-${id}`).click();
  await waitForText(app);
}

export const startQuiz = (app: App) => app.id('articleStartTestBtn').or(app.id('merovaArticleStartTestBtn')).click();

/** Chooses an answer by its place, from 1, and closes the popup that judges it. */
export async function answer(app: App, place: number): Promise<void> {
  await app.id(`answer-${place}`).click();
  await app.id('quizResultOkBtn').click();
}

export const videoOf = (app: App) => app.id('articleVideo').locator('video');

export async function waitForVideo(app: App): Promise<void> {
  await expect.poll(() => videoOf(app).evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
}

/** Lets the video play on for some steps. A video keeps its own time, so it is moved along with the clock. */
export async function watch(app: App, steps: number): Promise<void> {
  await waitForVideo(app);
  for (let step = 1; step <= steps; step++) {
    await videoOf(app).evaluate((video: HTMLVideoElement, time) => {
      video.playbackRate = 0;
      video.currentTime = time;
    }, step * STEP_SECONDS);
    await app.passTime(STEP_SECONDS * 1000);
  }
}
