import { StyleSheet, View } from 'react-native';
import { formatAverage, formatWithCommas } from '@/core/format/numbers';
import { toTenths } from '@/core/math';
import { CORVENA_GREEN, CORVENA_ORG_BORDER_LIGHT_RED } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { Body, Strong } from '@/ui/text/typography';
import { type CompetitionType, isImprovementCompetition } from './competitionTypes';

/** An improvement with its sign and colour; nothing for what is not a number. */
export function getImprovementPercentageFormat(percentage: number | undefined) {
  const value = toTenths(Number(percentage ?? NaN));
  if (Number.isNaN(value)) return undefined;
  const text = `${formatWithCommas(value)}%`;
  if (value > 0) return { text: `+${text}`, color: CORVENA_GREEN };
  return { text, color: value < 0 ? CORVENA_ORG_BORDER_LIGHT_RED : theme.text };
}

interface Props {
  steps: number | undefined;
  size?: number;
  /** Of a count of steps; a percentage has the colour of its sign. */
  color?: string;
  isRegular?: boolean;
  /** The operator's footprints for the place. */
  icon?: ServedPictureName;
}

/** A count of steps, followed by footprints. */
export function StepsFigure({ steps, size = 17, color = theme.text, isRegular, icon = 'stepsIcon' }: Props) {
  if (steps == null) return null;
  const Figure = isRegular ? Body : Strong;
  return (
    <View style={styles.steps}>
      <Figure style={{ fontSize: size, color }}>{formatAverage(steps)}</Figure>
      <ServedPicture
        name={icon}
        width={size}
        standIn={<CommonImage source={images.stepsBlack} width={size} height={size} tintColor={color} />}
      />
    </View>
  );
}

/** What a competition ranks by: steps, or an improvement in percent. */
export function Score({ competitionType, ...props }: Props & { competitionType: CompetitionType }) {
  if (!isImprovementCompetition(competitionType)) return <StepsFigure {...props} />;
  const improvement = getImprovementPercentageFormat(props.steps);
  if (!improvement) return null;
  const Figure = props.isRegular ? Body : Strong;
  return (
    <Figure style={[directionStyles.ltr, { fontSize: props.size ?? 17, color: improvement.color }]}>
      {improvement.text}
    </Figure>
  );
}

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
