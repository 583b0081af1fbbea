import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { registerToRaceErrorCodes as codes } from '@/features/races/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { contentUrl } from '../../content/pictures';
import { entryOf, hasEnded, hasLaunched, HEATS, raceOf } from './race';
import { bannerRecord, giftRecord, heatRecord } from './records';

export const raceRegistration = defineFeature({
  signedIn: {
    getRaceBannerData: (_params, call) => bannerRecord(call),

    'race/setUserClickedPostRaceCoupon'(_params, { member }) {
      entryOf(member).isCouponClicked = true;
      return {};
    },

    'screens/registerToRaceDescription/getScreenData'(_params, call) {
      const { launch, end } = raceOf(call.world);
      return {
        ...giftRecord(call),
        raceIsNotActive: hasEnded(call.world),
        launchAllowBegin: launch.toISO(),
        registrationEnd: end.toISO(),
        isAllowedToBegin: !hasLaunched(call.world),
      };
    },

    'screens/registerToRaceChooseHeat/getScreenData'(_params, call) {
      const { raceId, admissionPriceCoins } = raceOf(call.world);
      return {
        ...giftRecord(call),
        raceId,
        admissionPriceCoins,
        heats: HEATS.map((heat) => heatRecord(heat, call)),
        gradientUrl: contentUrl(call.world, 'halvren/race/road.svg'),
      };
    },

    'screens/registerToRace'(params, { world, member }) {
      const { raceId, admissionPriceCoins } = raceOf(world);
      const entry = entryOf(member);
      const heat = HEATS.find(({ type }) => type === params.heat);
      if (member.segmentId !== HALVREN_SEGMENT_ID) return refuse(codes.NOT_ENTITLED_BY_SEGMENT);
      if (!heat || entry.heat || params.raceId !== raceId || hasEnded(world)) return refuse(codes.GENERAL_ERROR);
      if (member.coinsTotal < admissionPriceCoins) return refuse(codes.NOT_ENOUGH_COINS_TO_REGISTER);
      member.coinsTotal -= admissionPriceCoins;
      entry.heat = heat;
      return succeed();
    },
  },

  settings: () => ({ RACE_NOT_ENTITLED_MAILBOX: 'races@halvren.example' }),
});
