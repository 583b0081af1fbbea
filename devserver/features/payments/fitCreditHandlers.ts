import { loadFitBalanceErrors, type LoadLevel } from '@/features/payments/fitCredit/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import { hasDemoPast, type Member } from '../../people/members';
import { slice, type World } from '../../world';
import { openPayment } from './paymentPage';

export const loadLevelsOf = slice((member: Member, world: World): LoadLevel[] => [
  { userSum: 50, givenCredit: 100, wasLoaded: hasDemoPast(member, world) },
  { userSum: 90, givenCredit: 150, wasLoaded: false },
  { userSum: 140, givenCredit: 200, wasLoaded: false },
]);

const nextLevelOf = (member: Member, world: World) => loadLevelsOf(member, world).find(({ wasLoaded }) => !wasLoaded);

export const fitCredit = defineFeature({
  signedIn: {
    'screens/fitCredit/getData': (_params, { world, member }) => ({
      allLoadLevels: loadLevelsOf(member, world),
      nextAvailableLoad: nextLevelOf(member, world),
    }),

    'screens/fitCredit/startLoadFitCreditProcess'(_params, { world, member }) {
      const level = nextLevelOf(member, world);
      if (!level) return refuse(loadFitBalanceErrors.NO_MORE_LOADS);
      const complete = () => {
        if (level.wasLoaded) return { isSuccess: 0 };
        level.wasLoaded = true;
        member.info.fitCreditTotal = (member.info.fitCreditTotal ?? 0) + level.givenCredit;
        return { isSuccess: 1 };
      };
      return succeed({ url: openPayment(world, { shekels: level.userSum, complete }) });
    },
  },

  settings: (world) => ({
    PARTNER_CLUBS_URL: 'https://pendrix.example/clubs',
    PARTNER_CLUBS_IMAGE_URL: pictureUrl(world, {
      of: ['person-lifting-weights-default', 'running-shoe', 'credit-card'],
      tone: 'mint',
      ratio: 1.76,
    }),
  }),
});
