/*
 * Compares the user's percentage with the average of the participants in two upright bars before a
 * common scale. Both figures come from the progress store, and a line below puts their difference
 * into words while the challenge still runs. The bars and the scale are separate views that line
 * up only through shared height constants, so these have to change together.
 */
import participants from 'fluentui-emoji/icons/flat/busts-in-silhouette.svg';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { MEROVA_GOLD_4, MEROVA_GOLD_5, MEROVA_GREEN_5, MEROVA_TEXT_DARK_BLUE_2 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { UserAvatar } from '@/ui/cards/UserAvatar';
import { TextSmallMerova, TitleMedMerova } from '@/ui/text/texts';
import { getPercentageDifference } from './progressMath';
import { useChallengeMerovaStore } from './StoreChallengeMerova';

const AVATAR_SIZE = 36;
/**
 * This is the height of 100%, for the scale as well as for the tracks. A bar at 75% is 105 high.
 */
const BAR_HEIGHT = 140;
/**
 * The captions have this fixed height and the scale starts just as far above the bottom, so its
 * lower line meets the foot of the bars. A caption free to grow would push the bars off the scale.
 */
const CAPTION_HEIGHT = 26;

/** The user's performance beside the average of all who take part. */
export const GraphChallengePercentage = observer(function GraphChallengePercentage() {
  const { isOver, userPercentage, challengePercentage } = useChallengeMerovaStore();
  // The result is tested with a double negation below, so an empty one renders nothing at all; a
  // bare empty string or 0 must not end up as a child of a View. The line is also left out once
  // the challenge is over.
  const difference = getPercentageDifference(userPercentage, challengePercentage);
  // The caption is used twice, as the avatar's name and as the text under the bar, so the two stay
  // the same.
  const averageCaption = t('MerovaChallenge:challengePercentageGraph.challenePercentage');

  return (
    <View testID="challengeComparison" style={styles.root}>
      <TitleMedMerova role="heading" fontSize={16}>
        {t('MerovaChallenge:challengePercentageGraph.title')}
      </TitleMedMerova>
      <View style={styles.columns}>
        <View aria-hidden style={styles.scale}>
          <TextSmallMerova fontSize={11} textAlign="end" color={theme.textMuted}>
            100%
          </TextSmallMerova>
        </View>
        <VerticalBar
          avatar={<Avatar name={averageCaption} fallback={participants} size={AVATAR_SIZE} style={styles.avatar} />}
          percentage={challengePercentage}
          color={MEROVA_TEXT_DARK_BLUE_2}
          textColor={MEROVA_TEXT_DARK_BLUE_2}
          caption={averageCaption}
        />
        <VerticalBar
          avatar={<UserAvatar size={AVATAR_SIZE} style={styles.avatar} />}
          percentage={userPercentage}
          color={MEROVA_GOLD_5}
          textColor={MEROVA_GOLD_4}
          caption={t('MerovaChallenge:challengePercentageGraph.userPercentage')}
        />
      </View>
      {!!difference && !isOver && (
        <TitleMedMerova fontSize={14} color={MEROVA_GREEN_5}>
          {difference}
        </TitleMedMerova>
      )}
    </View>
  );
});

interface BarProps {
  avatar: ReactNode;
  /**
   * Undefined means that there is no figure yet and is kept apart from 0, which is a result.
   */
  percentage: number | undefined;
  color: string;
  textColor: string;
  caption: string;
}

/**
 * Without a percentage the bar is empty and the figure reads "---", while 0 has the same empty bar
 * but reads "0%". Values over 100 are not capped: 120 gives a fill of 168 in a track that is at
 * least 140 high, so the track grows with it.
 */
function VerticalBar({ avatar, percentage, color, textColor, caption }: BarProps) {
  return (
    <View style={styles.column}>
      {avatar}
      <TitleMedMerova fontSize={14} color={textColor} style={styles.figure}>
        {percentage === undefined ? '---' : `${percentage}%`}
      </TitleMedMerova>
      <View style={styles.track}>
        <View style={[styles.fill, { height: ((percentage ?? 0) / 100) * BAR_HEIGHT, backgroundColor: color }]} />
      </View>
      <TextSmallMerova isCentered numberOfLines={1} color={theme.textMuted} style={styles.caption}>
        {caption}
      </TextSmallMerova>
    </View>
  );
}

/**
 * Columns are aligned at their bottom, so a taller bar pushes its own figure and avatar up while
 * the feet stay level. The scale is positioned absolutely and ignores the padding of 32, so its
 * lines, 8 from the edges, reach 24 beyond the columns on both sides. Its top border marks 100%
 * and its bottom border 0%.
 */
const styles = StyleSheet.create({
  root: { gap: 12 },
  columns: { flexDirection: 'row', paddingHorizontal: 32 },
  scale: {
    position: 'absolute',
    start: 8,
    end: 8,
    bottom: CAPTION_HEIGHT,
    height: BAR_HEIGHT,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.border,
  },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  avatar: { borderWidth: 1, borderColor: theme.border },
  figure: { marginVertical: 4 },
  // More than 100% lifts the bar over the scale.
  track: { width: 40, minHeight: BAR_HEIGHT, justifyContent: 'flex-end', borderRadius: 8, backgroundColor: theme.tint },
  fill: { borderTopStartRadius: 8, borderTopEndRadius: 8 },
  caption: { height: CAPTION_HEIGHT, paddingTop: 6 },
});
