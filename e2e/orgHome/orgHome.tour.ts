import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { onOpenModalOf } from '../carousels/steps';
import { resume } from '../support/gestures';
import { tour } from '../support/tour';
import { CARDS, makeTourDue, showCard } from './steps';

tour('orgHome', [
  {
    name: 'home, cards and popups',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    prepare(server) {
      homeOverridesOf(server.member('CORVENA_ORG')).registrationGiftPopupsParams = {
        shouldShowRegistrationGiftPopup: true,
        coinsQuantityWord: '50',
      };
    },
    async visit({ app, server, shot }) {
      await app.id('registerGiftPopup').waitFor();
      await shot('gift');
      await app.page.keyboard.press('Escape');
      await shot('home');
      await app.id('dailyBonus').click();
      await shot('bonus');
      await app.id('modalBonusClose').click();
      for (const card of CARDS.slice(1)) {
        await showCard(app, card);
        await shot(card);
      }
      await app.id('corvenaDepositBtn').click();
      await app.id('coinsFromStepsConversion').waitFor();
      await shot('converted');
      await app.id('CarouselItem-unused-1').evaluate((card) => card.scrollIntoView({ block: 'center' }));
      await shot('coupons');
      await app.id('CarouselItem-unused-1').click();
      await app.id('warningBox').waitFor();
      await shot('opened-coupon');
      await app.id('afterPurchaseClose').click();
      await app.id('CarouselItem-unused-1-delete').click();
      await shot('remove-coupon');
      await app.phone.pressBack();

      Object.assign(homeOverridesOf(server.member('CORVENA_ORG')), {
        registrationGiftPopupsParams: undefined,
        onOpenModal: onOpenModalOf(server, { isWithOkButton: true, isWithCloseButton: true }),
      });
      await resume(app);
      await app.id('imageModalOkBtn').waitFor();
      await shot('on-open');
    },
  },
  {
    name: 'an iPhone that gives no steps',
    editions: ['CORVENA_ORG'],
    open: { os: 'ios', phone: { permissions: { steps: 'denied' } } },
    prepare: (server) => (server.member('CORVENA_ORG').createdAt = server.world.now().toISO()),
    async visit({ app, shot }) {
      await app.id('warningBox').waitFor();
      await shot('no-iphone-steps');
    },
  },
  {
    name: 'guided tour',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    prepare: makeTourDue,
    async visit({ app, shot }) {
      await app.id('tourIntroOk').waitFor();
      await shot('tour-intro');
      await app.id('tourIntroOk').click();
      for (const step of [1, 2, 3, 4, 5, 6]) {
        await app.id(`tourStep${step}`).waitFor();
        await shot(`tour-${step}`);
        await app.id('tourNext').click();
      }
      await app.id('carouselSelfSegment').evaluate((rewards) => rewards.scrollIntoView());
      await app.id('couponCard').first().waitFor();
      await shot('self-service');
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['CORVENA_ORG'],
    languages: ['he'],
    open: { content: 'plates' },
    prepare: makeTourDue,
    async visit({ app, shot }) {
      await app.id('tourIntroOk').waitFor();
      await shot('plates-intro');
      await app.id('tourIntroOk').click();
      for (const step of [1, 2, 3, 4, 5, 6]) {
        await app.id(`tourStep${step}`).waitFor();
        await shot(`plates-tour-${step}`);
        await app.id('tourNext').click();
      }
      await showCard(app, 'auctionsCard');
      await shot('plates-auctions');
      await app.id('dailyGoal').click();
      await app.id('stepsBarChart').last().waitFor();
      await shot('plates-my-activity');
    },
  },
]);
