/*
 * Presents the user's heat before its start, with a countdown for as long as starting is not
 * allowed. The provider holds the store for one race, Content loads its data and Info draws the
 * result. The start button leads to the pre-message screen with the raceId and heatGoal that the
 * following screens hand along. The way home is offered whatever state the load is in.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { useOwnBack } from '@/navigation/useOwnBack';
import { isIos } from '@/platform/device';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { LoadState } from '@/ui/states/LoadState';
import { EndRaceTimeText } from '../banner/EndRaceTimeText';
import { backToHome } from '../banner/updateRaceBannerHome';
import type { OfRace, StartupInfo } from '../contract';
import { DescriptionBubble } from '../heats/DescriptionBubble';
import { RaceButton } from '../look/RaceButton';
import { RaceCountdown } from '../look/RaceCountdown';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { MainTitle, Note } from '../look/texts';
import { RaceStartupInfoProvider, useRaceStartupInfoStore } from './StoreRaceStartupInfo';

/**
 * Used in two places: in Info's footer once the data is there, and by Content before that.
 */
function BackHomeButton() {
  return (
    <PendrixButton
      testID="backHome"
      variant="plain"
      text={t('Halvren:Race:startupInfo.backHomeButton')}
      textStyle={styles.link}
      style={styles.backHome}
      onPress={backToHome}
    />
  );
}

/**
 * The raceId is not part of the loaded StartupInfo, so Content adds it from the store.
 */
function Info({ raceId, heat, heatGoal, isAllowBegin, launchAllowBegin, registrationEnd }: StartupInfo & OfRace) {
  // Only raceId and heatGoal go on to the next screen, as StartupParams asks, not the whole of the
  // loaded information.
  const footer = (
    <>
      <RaceButton
        testID="startupButton"
        text={t('Halvren:Race:startupInfo.startupButton')}
        iconName="flag"
        disabled={!isAllowBegin}
        onPress={() => navigate(routes.RACE_STARTUP_PRE_MESSAGE, { raceId, heatGoal })}
      />
      <BackHomeButton />
    </>
  );
  // isAllowBegin decides two things at once: while it is false the countdown to launchAllowBegin
  // is shown and the footer's button is disabled. Once it is true the countdown goes and the
  // button works.
  return (
    <RaceBody isFestive isSpread footer={footer}>
      <View style={styles.heading}>
        <MainTitle role="heading">{t('Halvren:Race:startupInfo.title', { heatName: heat.name })}</MainTitle>
        <EndRaceTimeText isFromStartUp registrationEnd={registrationEnd} />
      </View>
      {!isAllowBegin && <RaceCountdown launchAllowBegin={launchAllowBegin} />}
      <DescriptionBubble heat={heat} />
      <Note>{t(isIos() ? 'Halvren:Race:startupInfo.extraInfoIos' : 'Halvren:Race:startupInfo.extraInfoAndroid')}</Note>
    </RaceBody>
  );
}

/**
 * Has to be an observer, since load.status changes inside the store and not through props. It sits
 * below the provider for the same reason as any user of the store's hook.
 */
const Content = observer(function Content() {
  const { load, raceId } = useRaceStartupInfoStore();
  // Hands the store's load to the navigation layer's hook, so no effect here starts it.
  useFreshLoad(load);
  return (
    <>
      <LoadState load={load}>{(info) => <Info {...info} raceId={raceId} />}</LoadState>
      {load.status !== 'ready' && <BackHomeButton />}
    </>
  );
});

/**
 * Keying the provider by raceId remounts it when the route switches to another race, so one race's
 * store is not reused for the next.
 */
export function ScreenRaceStartupInfo({ params: { raceId, isWithBackButton } }: ScreenProps<'RACE_STARTUP_INFO'>) {
  // The app's own back handling gets the same backToHome as the button, so both ways out end
  // alike.
  useOwnBack(backToHome);
  return (
    <RaceStartupInfoProvider key={raceId} raceId={raceId}>
      <RaceScreen isBack={isWithBackButton} title={t('Halvren:Race:startupInfo.topBar')}>
        <Content />
      </RaceScreen>
    </RaceStartupInfoProvider>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4 },
  backHome: { height: 36 },
  link: { fontSize: 16, textDecorationLine: 'underline' },
});
