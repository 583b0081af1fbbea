/*
 * A banner that tells the user that the next challenge is being prepared. It depends on the
 * store's status alone, so it comes and goes without props from its parent. Its status is not one
 * of the two that the challenge's card accepts, so the two do not show together.
 */
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import gift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Illustration } from '@/ui/images/Illustration';
import { TitleMedMerova } from '@/ui/text/texts';
import { useHomeMerovaStore } from '../../store/HomeMerovaStore';
import { GoldBackground } from '../GoldBackground';
import { challengeStatuses } from '../records';

/** Stands in for the challenge's card while there is none to offer. */
export const DremwellNextChallengeBanner = observer(function DremwellNextChallengeBanner() {
  // An undefined status fails this test as well, so the banner does not flash up before the first
  // answer. The same status is set locally when a challenge is won, which brings the banner up
  // without a new answer from the server.
  if (useHomeMerovaStore().challengeStatus !== challengeStatuses.NO_AVAILABLE_SUGGESTION) return null;
  return (
    <GoldBackground served="nextChallenge" testID="nextChallengeBanner" style={styles.frame}>
      <Card style={styles.card}>
        <Illustration pictures={[gift, hourglass]} size={80} />
        <View>
          <TitleMedMerova fontSize={15}>{t('HomeMerova:Dremwell.banner.workingOnNextChallenge1')}</TitleMedMerova>
          <TitleMedMerova fontSize={15}>{t('HomeMerova:Dremwell.banner.workingOnNextChallenge2')}</TitleMedMerova>
        </View>
      </Card>
    </GoldBackground>
  );
});

const styles = StyleSheet.create({
  frame: { paddingVertical: 20, paddingHorizontal: 28, borderRadius: theme.radius.card + 6 },
  card: { alignItems: 'center', gap: 8 },
});
