/*
 * Photographs the frames around content: top bars in every edition, headers with a filled search,
 * and modals opened one after another.
 */
import { EDITIONS } from '@/platform/settings/types';
import { tour } from '../support/tour';

tour('frames', [
  {
    name: 'top bars',
    editions: [...EDITIONS],
    open: { gallery: 'topBars' },
    async visit({ app, shot }) {
      await app.id('notify').click();
      await shot('top-bars');
    },
  },
  {
    name: 'headers',
    editions: ['HALVREN', 'CORVENA_ORG'],
    open: { gallery: 'headers' },
    async visit({ app, shot }) {
      await app.id('topBarSearchInput').fill('Pizza');
      await shot('headers');
    },
  },
  {
    name: 'modals and sheets',
    editions: ['PENDRIX', 'MEROVA', 'TUSLAN', 'CORVENA_ORG'],
    open: { gallery: 'modals' },
    async visit({ app, edition, shot }) {
      const ownLooks = { PENDRIX: ['photo', 'racePhoto', 'popover'], MEROVA: ['challenge'], CORVENA_ORG: ['giftCode'] };
      // An edition without looks of its own, such as TUSLAN, gets an empty list and shows
      // `confirm` alone; PENDRIX goes through four.
      const own = Object.entries(ownLooks).find(([name]) => name === edition)?.[1] ?? [];
      for (const name of ['confirm', ...own]) {
        await app.id(name).click();
        await app.page.getByRole('dialog').waitFor();
        await shot(name);
        // The open dialog must go before the next button can be pressed.
        await app.page.keyboard.press('Escape');
      }
    },
  },
]);
