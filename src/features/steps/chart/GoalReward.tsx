import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import confetti from '@/resources/pictures/steps/confetti.svg';
import { StackedCoinsImage } from '@/ui/coins/StackedCoinsImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { TitleSmall } from '@/ui/text/texts';

/** Coins under confetti, with their number when one is given: the mark of a day that met the goal. */
export function GoalReward({ coins }: { coins?: number }) {
  return (
    <View style={styles.reward}>
      <ServedPicture name="chartConfetti" standIn={confetti} width={40} ratio={40 / 14} style={styles.confetti} />
      {!!coins && <TitleSmall style={[styles.coins, directionStyles.ltr]}>+{coins}</TitleSmall>}
      <StackedCoinsImage widthPercentage={4.2} />
    </View>
  );
}

const styles = StyleSheet.create({
  reward: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 1, width: 40, height: 26 },
  confetti: { position: 'absolute', top: 0, width: 40, height: 14 },
  coins: { fontSize: 11, lineHeight: 14, color: theme.text },
});
