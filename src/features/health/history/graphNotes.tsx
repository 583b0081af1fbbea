import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { TextMedMerova, TextSmallMerova, TitleMedMerova } from '@/ui/text/texts';
import { GoalMark } from '../graphs/GoalMark';

/** A sentence with its figure in bold. */
export function Summary({ label, figure, closing }: { label: string; figure: string; closing?: string }) {
  return (
    <TextMedMerova fontSize={14} isCentered>
      {`${label} `}
      <TitleMedMerova fontSize={14}>{figure}</TitleMedMerova>
      {closing && ` ${closing}`}
    </TextMedMerova>
  );
}

/** Says what a graph's check marks stand for. */
export function LegendGoals({ text }: { text: string }) {
  return (
    <View style={styles.legend}>
      <GoalMark isReached />
      <TextSmallMerova canShrink color={theme.textMuted}>
        {text}
      </TextSmallMerova>
    </View>
  );
}

const styles = StyleSheet.create({ legend: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
