/*
 * Lists the videos a user has recorded as cards with the kind of training and the date, under a
 * heading. The videos arrive as a prop and are sorted on each render, so the caller may pass them
 * in any order.
 */
import { StyleSheet, View } from 'react-native';
import { DAY_FULL_DATE_DOT_SHORT_YEAR } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TextRegular, TitleSmall } from '@/ui/text/texts';
import type { RecordedVideo } from '../../contract';
import { SectionHeader } from '../SectionHeader';

/** Oldest first; a video without a readable time leads. */
function sortRecordedVideosArray(videos: RecordedVideo[]): RecordedVideo[] {
  // A missing or unreadable time parses to NaN, which would make the comparison below meaningless.
  // Turning it into 0, the start of 1970, puts such a video ahead of those with a real date.
  const timeOf = ({ createdAt }: RecordedVideo) => Date.parse(createdAt ?? '') || 0;
  // Sorts a copy, because sort works in place and would otherwise reorder the caller's array.
  return [...videos].sort((first, second) => timeOf(first) - timeOf(second));
}

/**
 * The training type completes the translation key, so type 2 reads option2; a new type needs a
 * text of its own.
 */
function ActiveVideoCard({ video }: { video: RecordedVideo }) {
  return (
    <View testID="recordedVideoCard" style={styles.card}>
      <TitleSmall numberOfLines={1} color={theme.text} style={styles.title}>
        {t(`TrainingSelfRecord:TrainingOptions.option${video.trainingType}`)}
      </TitleSmall>
      <TextRegular color={theme.textMuted}>{formatDate(video.createdAt, DAY_FULL_DATE_DOT_SHORT_YEAR)}</TextRegular>
    </View>
  );
}

/** The few videos that count against the user's tries. */
export function RecordedVideos({ videos }: { videos: RecordedVideo[] }) {
  // An empty list shows the heading with a line saying there are none. The index is enough as a
  // key because the cards hold no state that could end up with the wrong video.
  return (
    <View style={styles.section}>
      <SectionHeader role="heading">{t('trainings:recordedVideos.title')}</SectionHeader>
      {videos.length === 0 && <TextRegular color={theme.textMuted}>{t('trainings:recordedVideos.none')}</TextRegular>}
      {sortRecordedVideosArray(videos).map((video, index) => (
        <ActiveVideoCard key={index} video={video} />
      ))}
    </View>
  );
}

/**
 * The title is held to 75% of the card and one line, which leaves room for the date at the other
 * end.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 14,
    borderWidth: 1,
    borderColor: theme.border,
    borderRadius: theme.radius.field,
  },
  title: { maxWidth: '75%' },
});
