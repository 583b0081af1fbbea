import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import type { App } from '../support/App';
import { tour } from '../support/tour';
import { CARDS, makeTourDue, showCard } from './support';

async function walkTheTour({ app, shot }: { app: App; shot: (name: string) => Promise<void> }, prefix: string) {
  await app.id('tourIntroOk').waitFor();
  await shot(`${prefix}-0`);
  await app.id('tourIntroOk').click();
  for (const step of [1, 2, 3, 4, 5, 6]) {
    await app.id(`tourStep${step}`).waitFor();
    await shot(`${prefix}-${step}`);
    await app.id('tourNext').click();
  }
}

tour('orgHome', [
  {
    name: 'home, cards and popups',
    editions: ['CORVENA_ORG'],
    prepare(server) {
      homeOverridesOf(server.member('CORVENA_ORG')).registrationGiftPopupsParams = {
        shouldShowRegistrationGiftPopup: true,
        coinsQuantityWord: '50',
      };
    },
    async visit({ app, shot }) {
      await app.id('registerGiftPopup').waitFor();
      await shot('gift');
      await app.page.keyboard.press('Escape');
      await shot('home');
      await app.id('dailyBonus').click();
      await shot('bonus');
      await app.id('modalBonusClose').click();
      await app.id('corvenaDepositBtn').click();
      await app.id('coinsFromStepsConversion').waitFor();
      await shot('converted');
      for (const card of CARDS.slice(1)) {
        await showCard(app, card);
        await shot(card);
      }
      await app.id('CarouselItem-unused-1').evaluate((card) => card.scrollIntoView({ block: 'center' }));
      await shot('coupons');
      await app.id('CarouselItem-unused-1-delete').click();
      await shot('remove-coupon');
    },
  },
  {
    name: 'guided tour',
    editions: ['CORVENA_ORG'],
    prepare: makeTourDue,
    visit: (visit) => walkTheTour(visit, 'tour'),
  },
  {
    name: 'guided tour on a small phone',
    editions: ['CORVENA_ORG'],
    languages: ['ar'],
    prepare: makeTourDue,
    async visit(visit) {
      await visit.app.page.setViewportSize({ width: 360, height: 640 });
      await visit.app.restartBy();
      await walkTheTour(visit, 'small-tour');
    },
  },
]);
