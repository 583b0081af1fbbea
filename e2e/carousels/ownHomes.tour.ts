import { expect } from '@playwright/test';
import { DAY_MS } from '@/core/time';
import { pictureUrl } from '@devserver/content/pictures';
import { homeOverridesOf } from '@devserver/features/home/homeRecord';
import { resume } from '../support/gestures';
import { tour } from '../support/tour';
import { shootPopup } from './popupVisits';
import { afterSixDeposits, deposit, onOpenModalOf, posterOf, scrollTo } from './steps';

tour('carousels', [
  {
    name: 'the banner, the campaign and the goals',
    editions: ['HALVREN'],
    open: afterSixDeposits({ modalRatePopUpIsFilled: true }),
    prepare(server) {
      const member = server.member('HALVREN');
      member.info.userTestGroup = 1;
      // The home's own tour has the banner before the goal is reached.
      Object.assign(homeOverridesOf(member), { shouldSeeModalVorrick: true, stepsPerDay: 3000 });
    },
    async visit(visit) {
      const { app, shot } = visit;
      await shootPopup(visit, 'vorrick', 'imageModalCloseBtn');
      await expect(app.id('closeActualSteps')).toBeInViewport({ ratio: 1 });
      await shot('banner');
      await app.id('closeActualSteps').click();
      await app.id('dailyStepsTargetBtn').click();
      await shootPopup(visit, 'daily-goal', 'goActivityBtn');
      await deposit(app);
      await shootPopup(visit, 'like', 'likeOkBtn');
      await scrollTo(app, 'homeSearchBar');
      await shot('carousels');
      await app.id('goalsHistoryBtn').click();
      await app.id('goalsBarCard').waitFor();
      await shot('goal-history');
    },
  },
  {
    name: 'the campaign with the operator’s poster',
    editions: ['HALVREN'],
    languages: ['he'],
    open: { content: 'plates' },
    prepare: (server) => void Object.assign(homeOverridesOf(server.member('HALVREN')), { shouldSeeModalVorrick: true }),
    visit: (visit) => shootPopup(visit, 'vorrick-served', 'imageModalCloseBtn'),
  },
  {
    name: 'carousels and the server’s popups',
    editions: ['TUSLAN'],
    languages: ['en'],
    onSmallPhone: ['TUSLAN'],
    prepare(server) {
      homeOverridesOf(server.member('TUSLAN')).onOpenModal = onOpenModalOf(server, {
        fullImageSource: posterOf(server),
      });
    },
    async visit(visit) {
      const { app, server, shot } = visit;
      await shootPopup(visit, 'on-open-poster', 'imageModalCloseBtn');
      await scrollTo(app, 'homeCarousels');
      await shot('carousels');

      const source = { uri: pictureUrl(server.world, { of: ['ice-cream', 'sun'], tone: 'rose', ratio: 1.5 }) };
      homeOverridesOf(server.member('TUSLAN')).onOpenModal = onOpenModalOf(server, {
        source,
        ratio: 1.5,
        title: 'Summer Steps',
      });
      await app.passTime(DAY_MS);
      await resume(app);
      await shootPopup(visit, 'on-open-card', 'onOpenModalOkBtn');
    },
  },
]);
