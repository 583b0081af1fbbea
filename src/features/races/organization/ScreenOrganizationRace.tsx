/*
 * Shows an organisation's race: a picture, a title and description, and the control that starts
 * and stops it. The store is created by the provider around the page, and `TextsAndButton` reads
 * from it which of three views applies: the congratulations once the race has ended, the texts
 * with the control, or the texts alone for somebody who had finished before. Titles and
 * descriptions come from the user's theme where it has them and from the translations otherwise.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { useFreshLoad } from '@/navigation/focus';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import organizationRace from '@/resources/pictures/races/organization-race.png';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRootScroll } from '@/ui/layout/ScreenRootScroll';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LoadState } from '@/ui/states/LoadState';
import { TextMedCentered, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TopBar } from '@/ui/topBar/TopBar';
import { raceScenes } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceControl } from './RaceControl';
import { OrganizationRaceStoreProvider, useOrganizationRaceStore } from './StoreOrganizationRace';

const RaceFinished = observer(function RaceFinished() {
  const words = useOrganizationRaceStore().rootStore.userInfoStore.theme?.race;
  // `||` rather than `??`, so that an empty text in the theme also falls back to the translation.
  // The confetti is drawn first and positioned absolutely, which puts it behind the words without
  // taking up room.
  return (
    <View testID="raceFinished" style={[styles.body, styles.finished]}>
      <Animation loop source={confetti} style={styles.confetti} />
      <Illustration pictures={raceScenes.finished} />
      <TitleBig isCentered role="heading" fontSize={22}>
        {words?.endRaceTitle || t('organizationRace:finished1')}
      </TitleBig>
      <TitleBig isCentered color={TEXT_LIGHT_BLACK}>
        {words?.endRaceDescription || t('organizationRace:finished2')}
      </TitleBig>
      {/* These words are shown only once. */}
      <RaceButton
        isFinal
        text={t('organizationRace:finished.button')}
        style={styles.home}
        onPress={navigateToHomeNew}
      />
    </View>
  );
});

const TextsAndButton = observer(function TextsAndButton() {
  const { load, hasRaceEnded, hasFinishedBefore, rootStore } = useOrganizationRaceStore();
  const words = rootStore.userInfoStore.theme?.race;
  // Has to stay above the early return below, as React needs the same hooks in the same order on
  // every render.
  useFreshLoad(load);
  // Checked outside `LoadState`, so a reload or a failed load cannot replace the congratulations.
  if (hasRaceEnded) return <RaceFinished />;
  // After an earlier finish the texts remain but the control is gone, so the race cannot be
  // started again from here.
  return (
    <LoadState load={load}>
      <View style={styles.body}>
        <TitleBig isCentered role="heading" fontSize={22}>
          {words?.title || t('organizationRace:title')}
        </TitleBig>
        <TextMedCentered color={TEXT_LIGHT_BLACK}>
          {words?.description || t('organizationRace:description')}
        </TextMedCentered>
        {!hasFinishedBefore && <RaceControl />}
      </View>
    </LoadState>
  );
});

export function ScreenOrganizationRace() {
  // The provider must enclose `TextsAndButton`, which finds the store through it. The top bar and
  // the picture stand outside `LoadState` and so do not depend on the state of the load.
  return (
    <OrganizationRaceStoreProvider>
      <CrossPlatformStatusBar />
      <ScreenRootScroll bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <TopBar isBack isDontShowGradient isTransparent />
        <ServedPicture name="organizationRace" standIn={organizationRace} />
        <TextsAndButton />
      </ScreenRootScroll>
    </OrganizationRaceStoreProvider>
  );
}

/**
 * `flexGrow` on the page and the body lets the race control and the congratulations centre
 * themselves in the remaining height. `overflow: 'hidden'` clips the confetti to its view.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 30 },
  body: { flexGrow: 1, gap: 15, paddingTop: 25, paddingHorizontal: 30 },
  finished: { justifyContent: 'center', overflow: 'hidden' },
  confetti: { position: 'absolute', inset: 0, opacity: 0.5 },
  home: { marginTop: 24 },
});
