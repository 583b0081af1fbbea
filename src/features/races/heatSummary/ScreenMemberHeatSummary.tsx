/*
 * Shows users how their own heat went: a heading for the outcome, the progress circle, the time,
 * the figures and a button for sharing. One loaded MemberHeat feeds these parts, and
 * isSuccessfullyFinishedRace decides between them: with it come the confetti, the stars and the
 * success card. Leaving goes through backToHome, which asks for the banner again as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { useOwnBack } from '@/navigation/useOwnBack';
import { Animation } from '@/platform/animation';
import confettiFile from '@/resources/animations/confetti.json';
import starsFile from '@/resources/animations/stars.json';
import { useServedAnimation } from '@/ui/served/servedAnimation';
import { LoadState } from '@/ui/states/LoadState';
import { RaceTimerContainer } from '@/ui/timers/RaceTimerContainer';
import { backToHome } from '../banner/updateRaceBannerHome';
import type { MemberHeat } from '../contract';
import { RaceSummary } from '../look/Figures';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { MainTitle } from '../look/texts';
import { UserProgressCircle } from '../run/UserProgressCircle';
import { ShareHeatButton } from '../sharing/ShareHeatButton';
import { MemberSummaryHeatProvider, useMemberSummaryStore } from './StoreSummaryRace';
import { SuccessSummary } from './SuccessSummary';

const ANIMATION_SPEED = 0.7;

/**
 * There are three outcomes: success, stopped by the user, or time up. The last is also what a
 * failed heat gets when isStoppedManually is left out.
 */
function Outcome({ isSuccessfullyFinishedRace: isSuccess, isStoppedManually, marathonName }: MemberHeat) {
  const failure = isStoppedManually ? 'stoppedManually' : 'timeUp';
  // A success without a marathon name has no second line. The name may be an empty string, which
  // the double negation below turns into false, because React Native does not take bare text
  // inside a View.
  const secondLine = isSuccess
    ? marathonName && t('Halvren:Race:memberSummaryHeat:success:title:2', { marathonName })
    : t('Halvren:Race:memberSummaryHeat:failed:title:2');
  return (
    <View accessible role="heading" testID="heatOutcome">
      <MainTitle>
        {t(
          isSuccess
            ? 'Halvren:Race:memberSummaryHeat:success:title:1'
            : `Halvren:Race:memberSummaryHeat:failed:${failure}:title:1`,
        )}
      </MainTitle>
      {!!secondLine && <MainTitle fontSize={17}>{secondLine}</MainTitle>}
    </View>
  );
}

/**
 * The confetti loops for as long as it is mounted; the stars play once and are then taken out of
 * the tree.
 */
function Celebration() {
  const confettis = useServedAnimation('winnersConfetti', confettiFile);
  const stars = useServedAnimation('raceStars', starsFile);
  const [haveStarsPlayed, setHaveStarsPlayed] = useState(false);
  return (
    <>
      {confettis && <Animation loop source={confettis} speed={ANIMATION_SPEED} style={StyleSheet.absoluteFill} />}
      {stars && !haveStarsPlayed && (
        <Animation
          source={stars}
          speed={ANIMATION_SPEED}
          style={styles.stars}
          onFinish={() => setHaveStarsPlayed(true)}
        />
      )}
    </>
  );
}

function Content() {
  const { load, raceId } = useMemberSummaryStore();
  // The celebration comes before the body so that it is drawn behind it. The timer tests for null,
  // so a time of 0 seconds still shows.
  return (
    <LoadState load={load}>
      {(heat) => (
        <View style={styles.page}>
          {heat.isSuccessfullyFinishedRace && <Celebration />}
          <RaceBody isSpread style={styles.column} footer={<ShareHeatButton raceId={raceId} result={heat} />}>
            <Outcome {...heat} />
            <UserProgressCircle isFromHeatSummary {...heat} />
            {heat.userRaceTime != null && <RaceTimerContainer isShowColon until={heat.userRaceTime} {...clock} />}
            <RaceSummary {...heat} />
            {heat.isSuccessfullyFinishedRace && <SuccessSummary {...heat} />}
          </RaceBody>
        </View>
      )}
    </LoadState>
  );
}

/** How the user's own heat went. */
export function ScreenMemberHeatSummary({ params }: ScreenProps<'RACE_HEAT_SUMMARY'>) {
  // The top bar's button below gets the same function, so both ways back do the same.
  useOwnBack(backToHome);
  return (
    <MemberSummaryHeatProvider raceId={params.raceId}>
      <RaceScreen isBack title={t('Halvren:Race:memberSummaryHeat:topBar')} onBackPressed={backToHome}>
        <Content />
      </RaceScreen>
    </MemberSummaryHeatProvider>
  );
}

/**
 * Spread into the timer as props, so these keys must keep the names of its props. The colon's
 * height matches the 42 of the digit boxes.
 */
const clock = StyleSheet.create({
  size: { width: 42, height: 42, borderRadius: 8 },
  digitTextStyle: { fontSize: 24 },
  colonContainerStyle: { height: 42 },
});

/**
 * The layer of stars is moved up by 50, not resized: in a page 600 high it runs from -50 to 550.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { gap: 10 },
  stars: { position: 'absolute', top: -50, bottom: 50, start: 0, end: 0 },
});
