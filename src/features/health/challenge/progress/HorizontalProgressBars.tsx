/*
 * Shows two bars, for the time gone and for the user's result, and under them a tip if the store
 * has one. The widths go through the stepping functions of progressMath, while the texts keep the
 * exact figures, so a bar and its text can differ slightly. Both bars share one small component
 * that only lays out what it is given.
 */
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_DARK_BLUE_2, MEROVA_YELLOW } from '@/editions/colors';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { timePeriodTypes } from '../goalTypes';
import { getDurationTarget, getPerformanceTarget } from './progressMath';
import { useChallengeMerovaStore } from './StoreChallengeMerova';

/** How much of the time has gone, how much of the goal is done, and a tip. */
export const HorizontalProgressBars = observer(function HorizontalProgressBars() {
  // isOver comes from the home's popup flags and not from this screen's load, so the first bar's
  // text can change without a new request. The width of that bar does not depend on it.
  const { challengeDetails, isOver, userPercentage, tip } = useChallengeMerovaStore();
  const { currentPeriod, challengePeriod, challengeUnitOfTime } = challengeDetails;
  // Any unit but days, a missing one included, is worded as weeks. A period of 0 is passed as
  // undefined, like one that is not known.
  const periodText = t('MerovaChallenge:progress.duration.text', {
    unit: t(`MerovaChallenge:progress.period.${challengeUnitOfTime === timePeriodTypes.DAYS ? 'day' : 'week'}`),
    currentPeriod: currentPeriod || undefined,
    totalPeriod: challengePeriod || undefined,
  });

  // On day 7 of 9 the first bar is 80 wide, the nearest step to 77.8. A result of 40.1 fills the
  // second to 45, though its text says 40.1, and an unknown result leaves it at 0. The double
  // negation turns an empty tip into false, since React Native does not take a bare string inside
  // a view.
  return (
    <Card style={styles.card}>
      <ChallengeProgressBar
        percentage={getDurationTarget(currentPeriod, challengePeriod)}
        color={MEROVA_LIGHT_BLUE_6}
        text={isOver ? t('MerovaChallenge:progress.over') : periodText}
        served="challengeTime"
        standIn={hourglass}
      />
      <ChallengeProgressBar
        percentage={getPerformanceTarget(userPercentage)}
        color={MEROVA_YELLOW}
        text={t('MerovaChallenge:progress.performance.text', { percent: userPercentage })}
        served="challengeProgress"
        standIn={unlocked}
      />
      {!!tip && (
        <View testID="challengeScreenTip" style={styles.tip}>
          <ServedPicture name="challengeTip" width={20} standIn={<CommonImage source={key} width={24} height={24} />} />
          <TextMedMerova fontSize={14} style={styles.tipText}>
            {tip}
          </TextMedMerova>
        </View>
      )}
    </Card>
  );
});

/**
 * The percentage must arrive already stepped, because the component neither rounds nor caps it.
 */
interface BarProps {
  percentage: number;
  color: string;
  text: string;
  served: ServedPictureName;
  standIn: number;
}

/**
 * The same text is drawn in the bar and given as its accessibility label, so a screen reader says
 * what the eye sees.
 */
function ChallengeProgressBar({ percentage, color, text, served, standIn }: BarProps) {
  return (
    <ProgressBar percentage={percentage} color={color} accessibilityLabel={text} style={styles.track}>
      <TitleMedMerova fontSize={14}>{text}</TitleMedMerova>
      <ServedPicture name={served} width={18} standIn={standIn} />
    </ProgressBar>
  );
}

/**
 * The tip's text takes the width left beside the picture and wraps there instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  track: { height: 34, borderWidth: 1, borderColor: MEROVA_TEXT_DARK_BLUE_2, backgroundColor: theme.surface },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tipText: { flex: 1 },
});
