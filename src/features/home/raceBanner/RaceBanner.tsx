/*
 * Shows the state of the current race on the home, with a title, a countdown and the buttons that
 * lead on. What appears follows from the view that `getStatusView` gives for the race's status.
 * While the race is shut, a timer asks the server for new banner data once the launch is due; the
 * answer changes the race in the store, and the observer draws it again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { callAt } from '@/core/state/callAt';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { EndRaceTimeText } from '@/features/races/banner/EndRaceTimeText';
import { updateRaceBannerHome } from '@/features/races/banner/updateRaceBannerHome';
import type { RaceBannerData } from '@/features/races/contract';
import { raceScenes } from '@/features/races/look/raceAssets';
import { RaceCountdown } from '@/features/races/look/RaceCountdown';
import { RaceText, RaceStrong } from '@/features/races/look/texts';
import { getStatusView } from '@/features/races/raceStatuses';
import { getLaunchWait } from '@/features/races/startup/launchWait';
import { Illustration } from '@/ui/images/Illustration';
import { NavigateButton, SummaryButton } from './bannerButtons';
import { PostRaceButton } from './PostRaceButton';

/**
 * The keys are the title forms that `getStatusView` can give, so a new form there needs a headline
 * here.
 */
const HEADLINES = {
  open: 'Halvren:Race:banner.mainTitleStep2',
  finished: 'Halvren:Race:banner.mainTitleStep4',
  over: 'Halvren:Race:banner.mainTitleStep5',
} as const;

/**
 * `accessible` joins the lines into one element, so a screen reader reads them as a single
 * heading.
 */
function BannerTitle({ form }: { form: keyof typeof HEADLINES }) {
  return (
    <View accessible role="heading" testID={`raceTitle-${form}`}>
      <RaceStrong fontSize={13} color={theme.accentText}>
        {t('Halvren:Race:banner.mainTitleStep1')}
      </RaceStrong>
      <RaceStrong fontSize={20}>{t(HEADLINES[form])}</RaceStrong>
      {form === 'open' && <RaceText fontSize={13}>{t('Halvren:Race:banner.mainTitleStep3')}</RaceText>}
    </View>
  );
}

/** Someone who waits on the home sees the race open. The server may take some seconds longer than the phone's clock. */
function useLaunch({ status, launchAllowBegin }: Partial<RaceBannerData> = {}) {
  const rootStore = useRootStore();
  // Counts finished asks. The server may answer with the same status and launch, and then only
  // this count makes the effect run again and plan the next ask.
  const [asks, setAsks] = useState(0);
  const { isShut } = getStatusView(status);
  useEffect(() => {
    // An undefined wait plans nothing, which is how the asking ends once the race is no longer
    // shut.
    const wait = isShut ? getLaunchWait(launchAllowBegin) : undefined;
    if (wait === undefined) return undefined;
    // `callAt` takes a moment and not a span, hence the sum. What it returns serves as the
    // effect's cleanup, so a changed launch or leaving the home drops the planned call.
    return callAt(Date.now() + wait, async () => {
      await updateRaceBannerHome(rootStore);
      // Raised only after the update has ended, so two asks never overlap.
      setAsks((count) => count + 1);
    });
  }, [rootStore, isShut, launchAllowBegin, asks]);
}

/** Where the current race stands for the user, and the way on. Nothing while there is no race. */
export const RaceBanner = observer(function RaceBanner() {
  const { race } = useRootStore().screens.storeHome;
  // Stands before the early return because hooks must run on each draw; without a race it works on
  // an empty object.
  useLaunch(race);
  if (!race?.status) return null;

  // A status view without its own `summaryText` falls back to the participant's text. The text is
  // drawn only when the title is not `open`, as an open race shows the end of registration there.
  const { title, nextStep, hasSummary, summaryText = 'summaryTextToParticipante' } = getStatusView(race.status);
  // A next step of `share` is taken to mean that the user has finished: it switches the picture
  // and is required for the coupon button.
  const hasRun = nextStep === 'share';
  return (
    <View testID="raceBanner" style={styles.card}>
      <View style={styles.row}>
        <Illustration pictures={hasRun ? raceScenes.finished : raceScenes.race} size={scale(76)} />
        <View style={styles.texts}>
          <BannerTitle form={title} />
          {title === 'open' ? (
            <EndRaceTimeText registrationEnd={race.registrationEnd} />
          ) : (
            <RaceText fontSize={14}>{t(`Halvren:Race:banner.${summaryText}`)}</RaceText>
          )}
        </View>
        {hasRun && race.isShowPostRaceCoupon && <PostRaceButton race={race} />}
      </View>
      <RaceCountdown isSmall launchAllowBegin={race.launchAllowBegin} />
      <View style={styles.row}>
        <NavigateButton race={race} />
        {hasSummary && !race.isHideStatusButton && <SummaryButton raceId={race.raceId} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: 16, padding: 14, borderRadius: 18, backgroundColor: theme.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
});
