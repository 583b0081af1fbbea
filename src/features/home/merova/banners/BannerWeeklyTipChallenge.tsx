import lightBulb from 'fluentui-emoji/icons/flat/light-bulb.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { YELLOW_SAND } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { getTimeInChallengeDetailsByGoalType } from '@/features/health/challenge/timeInChallenge';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';

/** The week's tip for the running challenge. It stays until the user closes it. */
export const BannerWeeklyTipChallenge = observer(function BannerWeeklyTipChallenge() {
  const { challengeTip, updateShowChallengeTipBannerDate } = useHomeMerovaStore();
  if (!challengeTip) return null;

  const { goalImg, timeInChallengeText } = getTimeInChallengeDetailsByGoalType(challengeTip);
  return (
    <View testID="challengeTip" style={styles.banner}>
      <Illustration pictures={[lightBulb, goalImg]} size={68} />
      <View style={styles.message}>
        <TitleMedMerova fontSize={14} textAlign="start">
          {timeInChallengeText}
        </TitleMedMerova>
        <TextMedMerova fontSize={13}>{challengeTip.text}</TextMedMerova>
      </View>
      <CloseIconButton
        onPressClose={updateShowChallengeTipBannerDate}
        testID="challengeTipClose"
        buttonStyle={styles.close}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    padding: 12,
    borderRadius: theme.radius.card,
    backgroundColor: YELLOW_SAND,
  },
  message: { flex: 1, alignSelf: 'center', gap: 2 },
  close: { position: 'relative', top: 0, start: 0 },
});
