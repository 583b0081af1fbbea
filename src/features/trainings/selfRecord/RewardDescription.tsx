/*
 * Shows the coins that a video earns next to a coin image. Reading direction and the kind of video
 * decide the layout; the translated text gets the number in either case.
 */
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { createText } from '@/ui/text/createText';

const Reward = createText({
  fontFamily: theme.fonts.semi,
  fontSize: 16,
  isUnscaled: true,
  color: theme.text,
  flexShrink: 1,
});

/** What a video earns. Right to left the text holds the number; left to right the number leads. */
export function RewardDescription({ coins, isTraining }: { coins?: number; isTraining?: boolean }) {
  // Undefined hides the whole reward, while 0 is still drawn as "+ 0".
  if (coins === undefined) return null;
  const text = t(`TrainingSelfRecordNew:${isTraining ? 'Trainings' : 'Challenges'}.rewardDescription`, { coins });
  if (isRightToLeft()) {
    return (
      <View style={styles.row}>
        <CoinImage />
        <Reward>{text}</Reward>
      </View>
    );
  }
  // With 50 coins this draws "+ 50", the coin, "/" and then the text. A challenge keeps all of it
  // in one row; a training puts the text below in smaller, muted letters.
  return (
    <View style={isTraining ? styles.column : styles.row}>
      <View style={styles.row}>
        <Reward>{`+ ${coins}`}</Reward>
        <CoinImage />
        <Reward>/</Reward>
      </View>
      <Reward style={isTraining && styles.small}>{text}</Reward>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  column: { alignItems: 'center' },
  small: { fontSize: 14, color: theme.textMuted },
});
