/*
 * Holds two popups about a challenge: one lists the stages that still lie ahead on the way to the
 * coupon, the other reports a challenge that ran out. Both only read the home store and close
 * through the `onClose` of their caller. What the store does not know is left out rather than
 * shown empty, be it a stage or the progress.
 */
import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import lockedWithKey from 'fluentui-emoji/icons/flat/locked-with-key.svg';
import raisingHands from 'fluentui-emoji/icons/flat/raising-hands-default.svg';
import seedling from 'fluentui-emoji/icons/flat/seedling.svg';
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GREEN_3, YELLOW_SAND } from '@/editions/colors';
import { CardStrong } from '@/features/health/cards/cardTexts';
import { challengeStatuses } from '@/features/health/challenge/records';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { TextMedMerova } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';

/**
 * The order here is the order on the screen. Each name is at once a key of `isAhead` and the end
 * of a translation key, so a new stage needs an entry in both; `as const` lets the compiler check
 * the first.
 */
const STAGES = [
  ['join', raisingHands],
  ['persist', bullseye],
  ['unlock', unlocked],
] as const;

/** Explains how the challenge's coupon is unlocked, from where the user stands. */
export const WelcomeToChallengePopUp = observer(function WelcomeToChallengePopUp({ onClose }: PopupProps) {
  const { challengeDefinition, couponDetails, challengeStatus } = useHomeMerovaStore();
  // The values are tested for truth, not compared: a goal that is missing or 0 drops its stage, as
  // does an empty coupon name. In progress, with a goal but no coupon name, only `persist`
  // remains. Any status but `PROGRESS`, a missing one included, keeps `join`.
  const isAhead = {
    join: challengeStatus !== challengeStatuses.PROGRESS,
    persist: challengeDefinition?.challengeGoal,
    unlock: couponDetails?.couponName,
  };
  // The stage texts get the fields of both records as parameters. Either record may be missing,
  // since spreading null or undefined adds nothing; where both have a field of the same name, the
  // coupon's wins.
  return (
    <SimpleModal
      isVisible
      backgroundImage={<PopupBackground color={YELLOW_SAND} />}
      mainImage={<Illustration pictures={[wrappedGift, lockedWithKey]} size={128} />}
      title={t('HomeMerova:WelcomeToChallengePopUp.title')}
      additionalTextLines={STAGES.filter(([stage]) => isAhead[stage]).map(([stage, picture]) => (
        <View key={stage} style={styles.stage}>
          <CommonImage source={picture} width={30} height={30} />
          <TextMedMerova fontSize={15} style={styles.stageText}>
            {t(`HomeMerova:WelcomeToChallengePopUp.${stage}`, { ...challengeDefinition, ...couponDetails })}
          </TextMedMerova>
        </View>
      ))}
      okText={t('HomeMerova:WelcomeToChallengePopUp.button')}
      testIdOkBtn="welcomeToChallengeOk"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

/** Tells kindly that a challenge ran out, and how far the user got. */
export const ChallengeFailurePopup = observer(function ChallengeFailurePopup({ onClose }: PopupProps) {
  // Rounded before it is tested, so that no bar appears for a progress that would read as 0: 66.6
  // becomes 67 and is shown, while 0.4 becomes 0 and is left out like a missing value.
  const percentage = Math.round(useHomeMerovaStore().challengePercentage ?? 0);
  // Serves both as the visible line and as the bar's accessibility label, so a screen reader tells
  // the same figure.
  const progress = t('HomeMerova:ChallengeFailurePopup.progress', { percentage });
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[seedling]} size={128} />}
      title={t('HomeMerova:ChallengeFailurePopup.title')}
      description={<TextMedMerova isCentered>{t('HomeMerova:ChallengeFailurePopup.description')}</TextMedMerova>}
      additionalTextLines={
        percentage > 0 && (
          <>
            <CardStrong fontSize={15} marginTop={8}>
              {progress}
            </CardStrong>
            <ProgressBar percentage={percentage} color={MEROVA_GREEN_3} accessibilityLabel={progress} />
          </>
        )
      }
      okText={t('HomeMerova:ChallengeFailurePopup.button')}
      testIdOkBtn="challengeFailureOk"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

/**
 * `flex` gives the text the width left beside the picture, so a long translation wraps instead of
 * running out of the row. The row's `minHeight` lets it grow with such a text.
 */
const styles = StyleSheet.create({
  stage: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 42 },
  stageText: { flex: 1 },
});
