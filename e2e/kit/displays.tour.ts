/*
 * Photographs four gallery pages in Hebrew and English, each once its text from the table is
 * visible, so that no shot catches a half-drawn page.
 */
import { expect } from '@playwright/test';
import { tour, type TourStop } from '../support/tour';

const lastToShow = {
  charts: '5,400',
  pagers: 'Walk',
  lists: 'Noa Levi',
  states: 'No coupons yet',
};

tour(
  'kit',
  Object.entries(lastToShow).map(([page, text]): TourStop => ({
    name: page,
    editions: ['PENDRIX', 'MEROVA'],
    languages: ['he', 'en'],
    open: { gallery: page },
    async visit({ app, shot }) {
      await expect(app.text(text).first()).toBeVisible();
      await shot(page);
    },
  })),
);
