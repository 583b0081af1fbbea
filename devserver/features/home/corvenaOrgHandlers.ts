import type { HomeTourParams } from '@/features/home/corvenaOrg/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { winnerNewsOf } from '../competitions/wins';
import { ledgerOf } from '../steps/ledger';
import { CARDS } from './corvenaOrgCards';
import { homeScreenDataOf } from './handlers';

const MIN_STEPS_FOR_CONVERSION = 100;
const UNKNOWN_CARD = 1;

/** The tour is due for someone who signed up today. The app shows it in self-service organisations only. */
export const homeTourOf = slice((member: Member, world: World): HomeTourParams => ({
  isShowHomeTour: Date.parse(member.createdAt) >= world.now().startOf('day').toMillis(),
}));

function cardOf(cardId: number, call: Call) {
  const card = CARDS[cardId - 1]?.(call);
  return card ? succeed(card) : refuse(UNKNOWN_CARD);
}

export const orgHome = defineFeature({
  signedIn: {
    'screens/homeCorvenaOrg/getData'(_params, call) {
      const { world, member } = call;
      const ledger = ledgerOf(member, world);
      const cards = CARDS.flatMap((card, index) => (card(call) ? { cardId: index + 1 } : []));
      return {
        ...homeScreenDataOf(call),
        ...winnerNewsOf(call),
        stepsToConvert: ledger.availableSteps,
        minStepsForConversion: MIN_STEPS_FOR_CONVERSION,
        hideConvertComponentAfterXMillisec: 6000,
        totalHomeCardsCount: cards.length,
        segmentCardsToBeShown: cards,
        firstHomeCardData: cardOf(1, call),
        homeTourParams: { ...homeTourOf(member, world), isConvertedStepsOnboarding: ledger.deposits.length > 0 },
      };
    },
    'screens/homeCorvenaOrg/getDataHomeCard': ({ cardId }, call) => cardOf(cardId, call),
    'screens/homeCorvenaOrg/setAppOnboardingFlowParams'(progress, { world, member }) {
      const tour = homeTourOf(member, world);
      if ('step' in progress) tour.lastFlowStepSeen = progress.step;
      else tour.isShowHomeTour = false;
      return null;
    },
  },
});
