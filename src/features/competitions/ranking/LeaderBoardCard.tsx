import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import type { Gender } from '@/core/user/gender';
import { BACKGROUND_WHITE_2, CORVENA_BROWN, CORVENA_YELLOW, LIGHT_GRAY_9 } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Gradient } from '@/ui/layout/Gradient';
import { Caption, Strong } from '@/ui/text/typography';
import { type CompetitionType, competitionTypes, isImprovementCompetition } from '../competitionTypes';
import { Score } from '../figures';
import { shortenName } from '../shortenName';
import { useAvatar } from '../useAvatar';

export interface LeaderBoardCardProps {
  /** Absent on the plain leaderboard, which ranks people by their steps. */
  competitionType?: CompetitionType;
  rank?: number;
  title: string | undefined;
  subTitle?: string;
  steps?: number;
  imageUrl?: string | null;
  gender?: Gender | string | null;
  /** The fill of the user's own card. */
  fill?: string;
  /** Stands on the picture's edge. */
  badge?: ReactNode;
}

const LONGEST_NAME = 17;
const MEDAL_COLORS = [CORVENA_YELLOW, LIGHT_GRAY_9, CORVENA_BROWN];

function getLeaderImgBorderStyle(rank: number | undefined, steps: number | undefined): ViewStyle | undefined {
  const borderColor = Number(steps) === 0 ? undefined : MEDAL_COLORS[Number(rank) - 1];
  return borderColor ? { borderWidth: 2, borderColor } : undefined;
}

/** One competitor of a ranking: place, picture, name and score. */
export const LeaderBoardCard = observer(function LeaderBoardCard(props: LeaderBoardCardProps) {
  const { competitionType = competitionTypes.SUM_OF_STEPS_PERSONAL, rank, title, subTitle, steps, fill } = props;
  const isImprovement = isImprovementCompetition(competitionType);
  // An improvement's own card runs from white into the colour, under dark words.
  const color = fill && !isImprovement ? readableOn(fill) : theme.text;
  // Red and green need a white ground.
  const isScoreOnWhite = Boolean(fill) && isImprovement && steps !== undefined;

  return (
    <View
      accessible={!fill}
      testID={fill ? 'floatingCard' : 'rankingRow'}
      style={[styles.card, fill ? { backgroundColor: fill } : styles.listed]}
    >
      {fill && isImprovement ? (
        <Gradient
          isHorizontal
          colorFrom={isRightToLeft() ? fill : BACKGROUND_WHITE_2}
          colorTo={isRightToLeft() ? BACKGROUND_WHITE_2 : fill}
          style={[styles.gradient, { borderColor: fill }]}
        />
      ) : null}
      <Strong isCentered color={color} style={styles.rank}>
        {rank}
      </Strong>
      <View>
        <Avatar
          name={title}
          uri={props.imageUrl}
          fallback={useAvatar(competitionType, props.gender)}
          size={45}
          style={getLeaderImgBorderStyle(rank, steps)}
        />
        {props.badge}
      </View>
      <View style={styles.names}>
        <Strong writtenAs="name" numberOfLines={1} color={color}>
          {shortenName(title, LONGEST_NAME)}
        </Strong>
        {subTitle ? (
          <Caption numberOfLines={1} color={fill && color}>
            {subTitle}
          </Caption>
        ) : null}
      </View>
      <View style={isScoreOnWhite && styles.whitePill}>
        <Score competitionType={competitionType} steps={steps} color={color} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', height: 60, paddingStart: 4, paddingEnd: 16, borderRadius: 30 },
  gradient: { position: 'absolute', inset: 0, borderWidth: 1, borderRadius: 30 },
  listed: { marginHorizontal: 14, marginBottom: 10, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  rank: { minWidth: 40, paddingHorizontal: 4 },
  names: { flex: 1, marginHorizontal: 10 },
  whitePill: {
    marginEnd: -4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: theme.surface,
  },
});
