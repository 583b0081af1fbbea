import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { Spinner } from '@/ui/states/Spinner';
import { TitleBig } from '@/ui/text/texts';
import { type Challenge, trainingTypes } from '../contract';
import { TrainingPicture } from '../TrainingPicture';
import { RewardDescription } from './RewardDescription';
import { useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';
import { describeChallengeTries } from './tries';
import { TriesDescription } from './TriesDescription';

/** A challenge's card under its tries line. */
export const ChallengeItem = observer(function ChallengeItem({ challenge }: { challenge: Challenge }) {
  const store = useTrainingSelfRecordStore();
  const { challengeId, name, coins } = challenge;
  const isBusy = store.isChecking(trainingTypes.CHALLENGE, challengeId);

  function select() {
    sendAnalyticsEvent(analyticsEvents.SELF_RECORD_CHALLENGE_CLICK, { challengeId });
    void store.selectChallenge(challenge);
  }

  return (
    <View testID={`challenge-${challengeId}`} style={styles.item}>
      <TriesDescription {...describeChallengeTries(challenge)} />
      <Card testID={`challengeCard-${challengeId}`} aria-busy={isBusy} onPress={select} style={styles.card}>
        <View style={styles.frame}>
          <TrainingPicture trainingType={undefined} challenge={challenge} width={70} height={53} />
        </View>
        <View style={styles.texts}>
          <TitleBig fontSize={16} color={theme.text}>
            {name}
          </TitleBig>
          <RewardDescription coins={coins} />
        </View>
        {isBusy ? (
          <Spinner color={theme.accentText} />
        ) : (
          <Icon isMirrored name="chevron-forward" size={20} color={theme.textMuted} />
        )}
      </Card>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { gap: 6, marginTop: 10 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
  frame: { paddingVertical: 8, borderRadius: theme.radius.field, backgroundColor: theme.tint },
  texts: { flex: 1, gap: 2 },
});
