import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Gradient } from '@/ui/layout/Gradient';
import { Body } from '@/ui/text/typography';
import { useFitCreditStore } from './StoreFitCredit';

interface RowProps {
  text1: string;
  text2: string;
  isStrikeOut?: boolean;
  style?: StyleProp<ViewStyle>;
}

function Row({ text1, text2, isStrikeOut, style }: RowProps) {
  const cell = [styles.cell, isStrikeOut && styles.struck];
  return (
    <View style={[styles.row, style]}>
      <Body isCentered style={cell}>
        {text1}
      </Body>
      <Body isCentered style={cell}>
        {text2}
      </Body>
    </View>
  );
}

/** Every level, with those that were loaded struck through. */
export const LevelsTable = observer(function LevelsTable() {
  const { allLoadLevels } = useFitCreditStore();
  return (
    <View style={styles.table} testID="levelsTable">
      <Gradient colorFrom="#a2fbbd" colorTo="#8feacd" style={styles.header}>
        <Row text1={t('LoadFitCredit:Levels.headerLeft')} text2={t('LoadFitCredit:Levels.headerRight')} />
      </Gradient>
      {allLoadLevels.map(({ userSum, givenCredit, wasLoaded }, index) => (
        <Row
          key={index}
          text1={`₪${userSum}`}
          text2={`₪${givenCredit}`}
          isStrikeOut={wasLoaded}
          style={index % 2 === 0 ? styles.even : styles.odd}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: theme.radius.card },
  header: { height: 60, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', height: 50 },
  even: { backgroundColor: '#ebebeb' },
  odd: { backgroundColor: '#f3f3f3' },
  cell: { flex: 1 },
  struck: { textDecorationLine: 'line-through' },
});
