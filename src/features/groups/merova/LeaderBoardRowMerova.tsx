/*
 * Draws one entry of a ranking from a finished `LeaderboardRowItem`: place, name and steps. It
 * keeps no state and compares nothing with other rows, since `place` and `isOwn` are already
 * worked out by the store.
 */
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Body } from '@/ui/text/typography';
import type { LeaderboardRowItem } from '../leaderboard/LeaderboardStore';

/** First place stands on a star, and the user's own row is bold. */
export function LeaderBoardRowMerova({ item: { place, userName, steps, isOwn } }: { item: LeaderboardRowItem }) {
  // The star comes before the number so that the number is painted over it. `accessible` makes the
  // row one element for a screen reader, instead of separate texts.
  return (
    <View accessible testID="leaderboardRow" style={[styles.row, isOwn && styles.own]}>
      <View style={styles.place}>
        {place === 1 && <CommonImage source={images.star} style={styles.star} />}
        <Body style={(isOwn || place === 1) && styles.bold}>{place}</Body>
      </View>
      <Body writtenAs="name" numberOfLines={1} style={[styles.name, isOwn && styles.bold]}>
        {userName}
      </Body>
      <Body style={isOwn && styles.bold}>{formatSteps(steps)}</Body>
      <CommonImage source={images.stepsBlack} tintColor={theme.accentText} width={20} height={20} />
    </View>
  );
}

/**
 * The star is positioned absolutely in a box of its own size, 40 by 40, so it takes no room and
 * the number stays centred.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingHorizontal: 8,
    borderRadius: theme.radius.field,
  },
  own: { backgroundColor: theme.tint },
  place: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  star: { position: 'absolute', top: -2, width: 40, height: 40 },
  name: { flex: 1 },
  bold: { fontFamily: theme.fonts.bold },
});
