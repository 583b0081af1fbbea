/*
 * Lays out one loaded answer: the total, the bar chart, the earnings and the counters. Circle,
 * period and numbers come in as props from the same answer, so headings and figures agree even
 * when the store's selection has already moved on. `SegmentLogo` differs, as it follows the
 * store's present selection. The last entry of `stepBars` has a double role: it is the total at
 * the top and the one bar in the full gradient.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { withOpacity } from '@/editions/contrast';
import { FONT_RUBIK_BOLD, FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { BarChart } from '@/ui/charts/BarChart';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { createText } from '@/ui/text/createText';
import { TextSmall, TitleSmall } from '@/ui/text/texts';
import type { Period, Statistics } from './contract';
import { CountersPanel } from './CountersPanel';
import { getBodies } from './getBodies';
import { formatDateForBar } from './periods';
import { getQuestions } from './questions';
import type { StripElement } from './stripElements';
import { useStatisticsStore } from './useStatisticsStore';

const BAR_HEIGHT = 140;
const BAR_STAGGER_MS = 100;
/** From here on a count is too wide for its bar. */
const LONG_COUNT = 100_000;

const LabelText = createText({ fontFamily: theme.fonts.semi, fontSize: 15, color: theme.text });
const TotalSteps = createText({ fontFamily: FONT_RUBIK_BOLD, fontSize: 28, color: theme.text, textAlign: 'center' });
const ColumnNumber = createText({ fontFamily: FONT_RUBIK_MED, fontSize: 18, color: theme.accentText });

/**
 * `about` and `period` are those the figures were loaded for, not necessarily those now chosen.
 */
type Props = Statistics & { about: StripElement; period: Period };

/** The total, the bars, the coins and the infographic of one circle and period. */
export const Figures = observer(function Figures({
  about,
  period,
  stepBars = [],
  counters,
  stepsPerCoin,
  currUserPosition,
}: Props) {
  const user = useRootStore().userInfoStore;
  const questions = getQuestions(about, period, user);
  const { body1, body2 } = getBodies(user);
  // One long count shortens the labels of the whole chart, so that they stay alike. With bars of
  // 120,000, 8,400 and 950 the labels are 120K, 8K and 950, since counts under 1,000 are left
  // whole.
  const isLong = stepBars.some(({ steps = 0 }) => steps >= LONG_COUNT);
  // A bar without steps counts as 0, and one without a date gets an empty label. The `value` stays
  // exact, so rounding touches the label and not the height.
  const bars = stepBars.map(({ steps = 0, date }, index) => ({
    value: steps,
    label: date ? formatDateForBar(date, period) : '',
    valueLabel: isLong && steps >= 1000 ? `${formatSteps(Math.round(steps / 1000))}K` : formatSteps(steps),
    color: index === stepBars.length - 1 ? theme.gradient : withOpacity(theme.accent, 0.25),
  }));

  // An empty `stepBars` shows a total of 0. In the earnings card the coins column stays, with 0
  // when there are no counters, while the rate is left out when missing or 0 and the position when
  // the answer has none.
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.row}>
          <LabelText role="heading" style={styles.fill}>
            {questions.total}
          </LabelText>
          <SegmentLogo />
        </View>
        <View style={styles.row}>
          <CommonImage source={body1} width={48} height={48} />
          <TotalSteps testID="totalSteps" numberOfLines={1} adjustsFontSizeToFit style={styles.fill}>
            {formatSteps(stepBars.at(-1)?.steps ?? 0)}
          </TotalSteps>
          <CommonImage source={body2} width={48} height={48} />
        </View>
      </Card>

      <Card style={styles.card}>
        <LabelText role="heading">{questions.bars}</LabelText>
        <BarChart
          bars={bars}
          height={BAR_HEIGHT}
          stagger={BAR_STAGGER_MS}
          accessibilityLabel={questions.bars}
          valueStyle={styles.barValue}
        />
      </Card>

      <Card style={styles.card}>
        <LabelText role="heading">{questions.earnings}</LabelText>
        <View style={styles.row}>
          <AddStepsColumn name="coins" number={counters?.coins ?? 0} />
          {!!stepsPerCoin && <AddStepsColumn name="rate" number={stepsPerCoin} />}
          {currUserPosition && <AddStepsColumn name="position" number={currUserPosition.number} />}
        </View>
      </Card>

      <LabelText role="heading" style={styles.looseHeading}>
        {questions.impact}
      </LabelText>
      <CountersPanel counters={counters} />
    </>
  );
});

/**
 * `name` picks both translated texts, so a new name also needs its title and label under
 * `statistics:card`. The number goes through the step format for coins and positions too.
 */
function AddStepsColumn({ name, number }: { name: 'coins' | 'rate' | 'position'; number: number }) {
  return (
    <View accessible style={styles.column}>
      <TitleSmall color={theme.text}>{t(`statistics:card.${name}.title`)}</TitleSmall>
      <ColumnNumber>{formatSteps(number)}</ColumnNumber>
      <TextSmall isCentered color={theme.textMuted}>
        {t(`statistics:card.${name}.label`)}
      </TextSmall>
    </View>
  );
}

const SegmentLogo = observer(function SegmentLogo() {
  const look = useRootStore().userInfoStore.segment?.theme;
  // The hook stands first in the condition so that it runs on every render. Behind `!look` it
  // would be skipped whenever the theme is missing, and React needs the same hooks each time.
  if (!useStatisticsStore().isStripElementsSelectedTypeIsSegmentRelated || !look) return null;
  // The size of 32 by 32 applies only where the theme leaves a measure undefined.
  const { competitionsAndStatisticsSmallLogoWidth: width = 32, competitionsAndStatisticsSmallLogoHeight: height = 32 } =
    look;
  return (
    <ImageWithCache uri={look.competitionsAndStatisticsSmallLogo} resizeMode="contain" style={{ width, height }} />
  );
});

/**
 * `fill` lets the total take the room between its two pictures, and `column` shares the earnings
 * row equally among the two or three columns present.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  column: { flex: 1, alignSelf: 'flex-start', alignItems: 'center', gap: 2 },
  barValue: { fontSize: 11 },
  looseHeading: { marginHorizontal: 16, marginTop: 4 },
});
