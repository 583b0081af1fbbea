/*
 * Turns a win into the title, the two lines and the button text of the popup. A place or an amount
 * of coins that is not known gives an empty string, and the popup leaves that line out instead of
 * showing a sentence with a gap.
 */
import { formatWithCommas } from '@/core/format/numbers';
import { getLanguage } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { isPersonalCompetition } from '../competitionTypes';
import { type WinnerNews, winTypes } from '../contract';
import { getTypeText } from '../typeTexts';

/** The ending of an English ordinal: 1st, 2nd, 3rd, 11th, 21st. */
export function getPlaceEnding(place: number): string {
  // The last two digits decide first: 112 leaves 12 and takes 'th', while 21 passes on to its last
  // digit.
  const isTeen = place % 100 >= 11 && place % 100 <= 13;
  // For 21 the index is 0, which gives 'st'. For 4 it is 3 and for 10 it is -1, both outside the
  // list, so they fall through to 'th'.
  return (!isTeen && ['st', 'nd', 'rd'][(place % 10) - 1]) || 'th';
}

/** The words of the winner's popup, by the kind of competition and the way in which the prize is claimed. */
export function getPopupContent(won: NonNullable<WinnerNews['competitionUserWon']>, isSelfServiceSegment: boolean) {
  const { competitionType, winType, winnerPlace } = won;
  const whose = isPersonalCompetition(competitionType) ? 'personal' : 'avg';
  // Only English gets an ending; other languages put the bare number into their own sentence. A
  // missing place stays falsy and empties placeText below.
  const place = winnerPlace && (getLanguage() === 'en' ? `${winnerPlace}${getPlaceEnding(winnerPlace)}` : winnerPlace);
  // Win types that are not listed here fall back to the text about contacting a manager.
  const prizeTexts: Record<number, TextKey> = {
    [winTypes.GET_HEALTH_COINS]: `CorvenaOrg:winnerPopup.healthCoins.description.part2.${whose}`,
    [winTypes.GET_REWARD]: 'CorvenaOrg:winnerPopup.description.reward',
  };
  const isPrizeKnown = winType !== winTypes.GET_HEALTH_COINS || Boolean(won.healthCoinsRewardAmount);
  const contact = isSelfServiceSegment ? 'contactManager.selfService' : 'contactManager';

  return {
    title: getTypeText(competitionType, 'winnerTitle'),
    placeText: place ? t(`CorvenaOrg:winnerPopup.description.part1.${whose}`, { place }) : '',
    prizeText: isPrizeKnown
      ? t(prizeTexts[winType] ?? `CorvenaOrg:winnerPopup.description.${contact}`, {
          coins: formatWithCommas(won.healthCoinsRewardAmount),
        })
      : '',
    buttonText: t(`CorvenaOrg:winnerPopup.button.${winType === winTypes.GET_REWARD ? 'withReward' : 'withOutReward'}`),
  };
}
