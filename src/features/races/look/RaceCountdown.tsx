/*
 * Shows a titled timer that runs towards the moment given, in one of two sizes.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { FONT_REGULAR } from '@/editions/fonts';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { Timer } from '@/ui/timers/Timer';

/**
 * The keys here and in `small` are the names of `Timer`'s props, because the chosen sheet is
 * spread into it; a renamed key would no longer arrive.
 */
const large = StyleSheet.create({
  size: { width: 68, height: 62 },
  digitTextStyle: { fontSize: 36 },
  timeLabelStyle: { fontSize: 15, color: theme.textMuted },
  titleStyle: { fontFamily: FONT_REGULAR, color: theme.text },
});

const small = StyleSheet.create({
  size: { width: 35, height: 29, borderRadius: 6 },
  digitTextStyle: { fontSize: scaleText(15) },
  timeLabelStyle: { fontSize: scaleText(12), color: theme.text },
  titleStyle: { fontFamily: FONT_REGULAR, fontSize: scaleText(13), color: theme.text },
});

/** The time until the race may be started; nothing when that is unknown. */
export function RaceCountdown({ launchAllowBegin, isSmall }: { launchAllowBegin?: string; isSmall?: boolean }) {
  // An empty string counts as unknown too.
  if (!launchAllowBegin) return null;
  // The spread stands first, so a sheet cannot replace the end time or the title.
  return (
    <Timer
      {...(isSmall ? small : large)}
      timerEndAt={launchAllowBegin}
      title={t('Halvren:Race:registerToRaceScreen.counter.title')}
    />
  );
}
