/*
 * Builds the content of the modal shown when a challenge coupon is refused. The flag
 * `isFromAlreadyPurchased` picks one of two builders, and `getCriterionModal` then adds the small
 * print, the button size and the title font they share. The small print is worked out first,
 * because the "not met" branch also reads it as a clue: a text that still holds `NO_VALUE` means
 * the server sent no figures.
 */
import { getIsCorvenaOrg } from '@/core/appTypes';
import { NO_VALUE } from '@/core/i18n/placeholders';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CHALLENGE_COUPON_CUSTOM_MODAL } from '@/ui/modals/PendrixCommonModal';
import { TextRegular } from '@/ui/text/texts';
import type { RefusalContent } from '../refusals/refusalModals';
import type { StoreCouponInfo } from '../StoreCouponInfo';
import { criterionTypes } from './contract';
import {
  getCriterionNotMetDescription,
  getDefaultSmallText,
  getSmallTextByCriterionType,
  isImprovementChallenge,
} from './criterionTexts';

/** Whether the server has not sent the figures of a line, which is then left out. */
const lacksFigures = (text: string | undefined) => Boolean(text?.includes(NO_VALUE));

/**
 * Gives null for a missing or empty text and for one with `NO_VALUE` in it, so no half-filled line
 * reaches the user.
 */
const toSmallPrint = (text: string | undefined) =>
  text && !lacksFigures(text) ? (
    <TextRegular isCentered color={theme.textMuted} style={{ fontFamily: theme.fonts.regular }}>
      {text}
    </TextRegular>
  ) : null;

function getNotMetContent(
  { criterionInfo, extraInfo }: StoreCouponInfo,
  smallText: string | undefined,
): RefusalContent {
  const { criterionType, daysSuccessionCount } = criterionInfo;
  // Strict on purpose of the null case: a count of null or undefined is not a start, and is left
  // for `isUnexplained` to judge.
  const isAtStart = daysSuccessionCount === 0;
  const hasNoDaysToCount =
    criterionType === criterionTypes.RECORD_BEST_STEPS_IN_PERIOD ||
    criterionType === criterionTypes.IMPROVEMENT_SEQUENCE_IN_PERIOD;
  const isImprovement = isImprovementChallenge(criterionType);
  // The server does not say what is missing: the challenge may also have been finished long ago. Without small print it is
  // simply new to the user, unless they have bought its coupon today.
  const isClosed = smallText ? lacksFigures(smallText) : extraInfo.couponWasAlreadyPurchasedToday;
  // Both signs are needed. With a count of 3 the usual description stays, even if the small print
  // lacks its figures; the loose `==` covers null and undefined alike.
  const isUnexplained = daysSuccessionCount == null && isClosed;
  // Becomes part of the text key: a count of 0 gives `modalCriterionNotMet.title`, a count of 3
  // gives `modalCriterionNotMet.needMoreDays.title`, unless the type is one of the two without
  // days to count.
  const state = isAtStart || hasNoDaysToCount ? '' : 'needMoreDays.';
  return {
    picture: isAtStart || isImprovement ? 'citerionNotMetImg' : 'citerionNotMetNotEnoughDaysImg',
    title: t(`couponInfo:modalCriterionNotMet.${isUnexplained ? 'unexplained.' : state}title`),
    description: isUnexplained
      ? t('couponInfo:modalCriterionNotMet.unexplained.description')
      : getCriterionNotMetDescription(criterionInfo),
    okText: t(`${getIsCorvenaOrg() ? 'CorvenaOrg:CouponInfo' : 'couponInfo'}:modalCriterionNotMet.okButton`),
    customModalId: isImprovement ? CHALLENGE_COUPON_CUSTOM_MODAL : undefined,
  };
}

function getAlreadyPurchasedContent({ criterionInfo: { criterionType }, extraInfo }: StoreCouponInfo): RefusalContent {
  const isRecordError = extraInfo.couponWasAlreadyPurchasedToday || extraInfo.userHasntBeatedRecordSinceLastPurchase;
  const isImprovement = isImprovementChallenge(criterionType);
  // `RECORD_BEST_STEPS_IN_PERIOD` gets the custom modal only through `isRecordError`; the other
  // improvement challenges get it in either case.
  const isCustom = isRecordError || (isImprovement && criterionType !== criterionTypes.RECORD_BEST_STEPS_IN_PERIOD);
  return {
    picture: 'challengeCouponAlreadyPurchasedImg',
    title: t('couponInfo:modalAlreadyPurchased.boldText'),
    description: t('couponInfo:modalAlreadyPurchased.description'),
    additionalTextLines:
      isRecordError || isImprovement ? toSmallPrint(t('couponInfo:modalAlreadyPurchased.additionalText')) : null,
    okText: t(
      getIsCorvenaOrg()
        ? 'CorvenaOrg:CouponInfo:ModalAlreadyPurchased.okButton'
        : 'couponInfo:modalAlreadyPurchased.okButton',
    ),
    customModalId: isCustom ? CHALLENGE_COUPON_CUSTOM_MODAL : undefined,
  };
}

/** What the modal of a refused challenge coupon shows: the challenge is not done, or its coupon was bought already. */
export function getCriterionModal(store: StoreCouponInfo, isFromAlreadyPurchased: boolean): RefusalContent {
  const { segmentId, gender } = store.rootStore.userInfoStore;
  const smallText = isFromAlreadyPurchased
    ? t('couponInfo:modalAlreadyPurchased.smallText')
    : getDefaultSmallText(store.criterionInfo, segmentId);
  const smallPrint = getSmallTextByCriterionType({
    smallText,
    gender,
    extraInfo: store.extraInfo,
    isFromAlreadyPurchased,
  });
  // The raw `smallPrint` goes to `getNotMetContent`, not the filtered element, since that function
  // must still be able to find `NO_VALUE` in it.
  return {
    ...(isFromAlreadyPurchased ? getAlreadyPurchasedContent(store) : getNotMetContent(store, smallPrint)),
    bottomComponent: toSmallPrint(smallPrint),
    isShortButton: true,
    titleStyle: { fontFamily: theme.fonts.bold },
  };
}
