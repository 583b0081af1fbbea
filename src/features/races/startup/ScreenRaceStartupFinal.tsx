/*
 * Shows the last instructions before a heat and the button that starts it. The screen puts a
 * provider around its content, and the button takes the startupRace action from that store and
 * runs it with the route's parameters. The instructions depend on the platform but on no store, so
 * they are plain components outside the observer.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { scale } from '@/editions/scale';
import type { ScreenProps } from '@/navigation/params';
import { isIos } from '@/platform/device';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { raceAssets, raceScenes } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, RaceStrong } from '../look/texts';
import { RaceStartupFinalProvider, useRaceStartupFinalStore } from './StoreRaceStartupFinal';

/**
 * The array's order is the order on screen, and each entry completes a translation key. The const
 * assertion keeps the entries as literals for that.
 */
const IOS_STEPS = ['stepOne', 'stepThree', 'stepTwo'] as const;

/**
 * Both platforms get a heading and the small print, while the list of steps is added on iOS alone.
 */
function Instractions() {
  return (
    <View style={styles.instructions}>
      <RaceStrong role="heading" fontSize={18}>
        {t(isIos() ? 'Halvren:Race:startupFinal.instactionsIOS' : 'Halvren:Race:startupFinal.instactionsAndroid')}
      </RaceStrong>
      {isIos() &&
        IOS_STEPS.map((step) => (
          <View key={step} style={styles.step}>
            <CommonImage source={raceAssets.halvrenHeart} widthPercentage={6} ratio={1} />
            <RaceText textAlign="start" style={styles.stepText}>
              {t(`Halvren:Race:startupFinal.${step}`)}
            </RaceText>
          </View>
        ))}
      <RaceText>{t('Halvren:Race:startupFinal.smallLeters')}</RaceText>
    </View>
  );
}

/**
 * A component of its own, because the store's hook has to be called beneath the provider, which
 * the screen itself renders. Being an observer, it also confines the updates from isRunning to the
 * button.
 */
const StartupFinalButton = observer(function StartupFinalButton({ params }: ScreenProps<'RACE_STARTUP_FINAL'>) {
  const { startupRace } = useRaceStartupFinalStore();
  return (
    <RaceButton
      testID="startupFinalButton"
      isFinal
      text={t('Halvren:Race:startupInfo.startupButtonFinal')}
      isLoading={startupRace.isRunning}
      onPress={() => startupRace.run(params)}
    />
  );
});

/**
 * The button element is created here but rendered inside the provider, so its hook finds the
 * store.
 */
export function ScreenRaceStartupFinal({ params }: ScreenProps<'RACE_STARTUP_FINAL'>) {
  return (
    <RaceStartupFinalProvider>
      <RaceScreen isBack title={t('Halvren:Race:heat')} heatSteps={params.heatGoal}>
        <RaceBody style={styles.column} footer={<StartupFinalButton params={params} />}>
          <Illustration pictures={raceScenes.phoneInstructions} size={scale(200)} />
          <Instractions />
        </RaceBody>
      </RaceScreen>
    </RaceStartupFinalProvider>
  );
}

/**
 * In a step's row the text takes flex 1, so that a long line wraps beside the heart instead of
 * pushing past the edge.
 */
const styles = StyleSheet.create({
  column: { justifyContent: 'center', gap: 32 },
  instructions: { alignSelf: 'stretch', gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 12 },
  stepText: { flex: 1 },
});
