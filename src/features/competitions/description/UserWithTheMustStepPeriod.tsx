/*
 * Builds one centred text on how to win a competition from translated pieces, with the two dates
 * in bold. The dates are formatted first, since a missing one stops the rendering; the
 * competition's type then chooses the opening and the closing words.
 */
import { StyleSheet } from 'react-native';
import { DAY_FULL_DATE_SLASH } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { Body, Strong } from '@/ui/text/typography';
import { isOfType } from '../competitionTypes';
import type { CompetitionDescriptionData } from '../contract';
import { getTypeText } from '../typeTexts';

interface Props {
  competition: CompetitionDescriptionData;
  /** Puts the dates on a line of their own. */
  isInLines?: boolean;
}

/** What to do, and between which dates, to win. Nothing until both dates are known. */
export function UserWithTheMustStepPeriod({ competition, isInLines }: Props) {
  // An empty result counts as missing, like undefined: the check below uses truthiness, so the
  // sentence is not shown with a hole in it.
  const startDate = formatDate(competition.startDate, DAY_FULL_DATE_SLASH);
  const endDate = formatDate(competition.endDate, DAY_FULL_DATE_SLASH);
  if (!startDate || !endDate) return null;
  // The same gap stands before and after the dates, so with `isInLines` the opening, the dates and
  // the closing each start a new line.
  const gap = isInLines ? '\n' : ' ';
  // This is the last part of a translation key: the group average type ends in `bodyText3.1`, the
  // other types in `bodyText3.2`.
  const closing = isOfType(competition.type, 'AVG_STEPS_BETWEEN_GROUPS') ? 'bodyText3.1' : 'bodyText3.2';

  return (
    <Body isCentered lineHeight={23} testID="competitionPeriod">
      {getTypeText(competition.type, 'howToWin')}
      {gap}
      {isRightToLeft() && `${t('corvenaOrg:CompetitionDescription:bodyText2')} `}
      <Strong style={styles.date}>{startDate}</Strong>
      {` ${t('corvenaOrg:CompetitionDescription:bodyText2.1', { endDate })} `}
      <Strong style={styles.date}>{endDate}</Strong>
      {gap}
      {t(`corvenaOrg:CompetitionDescription:${closing}`)}
    </Body>
  );
}

const styles = StyleSheet.create({
  date: { fontSize: 16 },
});
