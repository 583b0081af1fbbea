import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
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

function Info({ raceId, heat, heatGoal, isAllowBegin, launchAllowBegin, registrationEnd }: StartupInfo & OfRace) {
  return (
    <>
      <RaceBody isFestive isSpread>
        <MainTitle role="heading">{t('Halvren:Race:startupInfo.title', { heatName: heat.name })}</MainTitle>
        {!isAllowBegin && <RaceCountdown launchAllowBegin={launchAllowBegin} />}
        <EndRaceTimeText isFromStartUp registrationEnd={registrationEnd} />
        <DescriptionBubble heat={heat} />
        <Note>
          {t(isIos() ? 'Halvren:Race:startupInfo.extraInfoIos' : 'Halvren:Race:startupInfo.extraInfoAndroid')}
        </Note>
      </RaceBody>
      <View style={styles.start}>
        <RaceButton
          testID="startupButton"
          text={t('Halvren:Race:startupInfo.startupButton')}
          iconName="flag"
          disabled={!isAllowBegin}
          onPress={() => navigate(routes.RACE_STARTUP_PRE_MESSAGE, { raceId, heatGoal })}
        />
      </View>
    </>
  );
}

function Content() {
  const { load, raceId } = useRaceStartupInfoStore();
  return <LoadState load={load}>{(info) => <Info {...info} raceId={raceId} />}</LoadState>;
}

export function ScreenRaceStartupInfo({ params: { raceId, isWithBackButton } }: ScreenProps<'RACE_STARTUP_INFO'>) {
  useOwnBack(backToHome);
  return (
    <RaceStartupInfoProvider key={raceId} raceId={raceId}>
      <RaceScreen isBack={isWithBackButton} title={t('Halvren:Race:startupInfo.topBar')}>
        <Content />
        <PendrixButton
          testID="backHome"
          variant="plain"
          text={t('Halvren:Race:startupInfo.backHomeButton')}
          textStyle={styles.link}
          onPress={backToHome}
        />
      </RaceScreen>
    </RaceStartupInfoProvider>
  );
}

const styles = StyleSheet.create({
  start: { paddingTop: 8, paddingHorizontal: 20 },
  link: { fontSize: 16, textDecorationLine: 'underline' },
});
