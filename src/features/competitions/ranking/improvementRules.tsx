import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { CORVENA_GREEN, RED_ERROR } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Caption, Strong } from '@/ui/text/typography';
import { type CompetitionType, isOfType } from '../competitionTypes';
import { ExplainedTitle } from './ExplainedTitle';

const SECTIONS = [
  { name: 'percPositive', color: CORVENA_GREEN },
  { name: 'zero', color: theme.text },
  { name: 'percNegative', color: RED_ERROR },
] as const;

/** What a positive, a zero and a negative improvement mean. */
export function PercentagesExplanation() {
  return (
    <View style={styles.sections}>
      {SECTIONS.map(({ name, color }) => (
        <View key={name} style={styles.section}>
          <Strong isCentered color={color} style={styles.title}>
            {t(`CorvenaOrg:competitions.leaderBoard.popover.${name}.title`)}
          </Strong>
          <Caption isCentered>{t(`CorvenaOrg:competitions.leaderBoard.popover.${name}.description`)}</Caption>
        </View>
      ))}
    </View>
  );
}

/** A label that explains how improvement is counted. */
export function TitleWithRulesExplanation({
  label,
  competitionType,
}: {
  label: string;
  competitionType: CompetitionType;
}) {
  const whose = isOfType(competitionType, 'IMPROVEMENT_STEPS_PERSONAL') ? 'personal' : 'group';
  return (
    <ExplainedTitle
      label={label}
      title={t(`CorvenaOrg:competitions.leaderBoard.popover.${whose}.tittle`)}
      text={t(`CorvenaOrg:competitions.leaderBoard.popover.${whose}.text`)}
    >
      <PercentagesExplanation />
    </ExplainedTitle>
  );
}

const styles = StyleSheet.create({
  sections: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
  section: { flex: 1 },
  title: { fontSize: 16 },
});
