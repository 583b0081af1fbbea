/*
 * Lays the swipe control out as a row: the offered steps on one side, the pill in the middle, and
 * an empty side of equal width that keeps the pill centred. The conversion passed in decides what
 * is drawn. The count shows while steps are offered and no swipe is under way; once stepsConverted
 * is above zero the celebration mounts, with its confetti, coins and sound, and a reset of the
 * conversion takes it away.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import flyingCoins from '@/resources/animations/flyingCoins.json';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import { CenterComponent } from './CenterComponent';

const SHORT_FLIGHT_BELOW_STEPS = 1000;

/**
 * Speed, sound and delay belong together: the short flight plays twice as fast as the long one, so
 * it has its own sound and an earlier start. Change them as a set.
 */
const FLIGHTS = {
  long: { speed: 0.8, playSound: SoundPlayer.PlayCoinsFlying, soundDelay: 300 },
  short: { speed: 1.6, playSound: SoundPlayer.PlayCoinsFlyingShort, soundDelay: 250 },
};

/** The whole control, across the screen: the steps on offer, the pill, and the celebration of a swipe. */
export const SwipeToConvert = observer(function SwipeToConvert(props: ComponentProps<typeof CenterComponent>) {
  const { stepsAvailableToConvert, stepsConverted, isTouchedConvert } = props.conversion;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        {stepsAvailableToConvert > 0 && !isTouchedConvert && (
          <AvailableStepsForConversion steps={stepsAvailableToConvert} />
        )}
      </View>
      <CenterComponent {...props} />
      <View style={styles.side} />
      {stepsConverted > 0 && <Celebration steps={stepsConverted} />}
    </View>
  );
});

function AvailableStepsForConversion({ steps }: { steps: number }) {
  // Fractions are cut off, not rounded, so 3420.9 counts as 3420 and no step is promised that is
  // not complete.
  const count = formatWithCommas(Math.trunc(steps));
  return (
    <>
      <TitleBig numberOfLines={1} adjustsFontSizeToFit testID="corvenaStepsAvailableForConversion">
        {count}
      </TitleBig>
      <TextSmall color={theme.textMuted}>
        {t('corvenaOrgHome:stepsConversion.stepsAvailable.label1', { count })}
      </TextSmall>
      <TextSmall color={theme.textMuted}>{t('corvenaOrgHome:stepsConversion.stepsAvailable.label2')}</TextSmall>
    </>
  );
}

/** Confetti over the pill and coins that fly up beside it, once. */
const Celebration = observer(function Celebration({ steps }: { steps: number }) {
  const { featureFlags, isSoundOff } = useRootStore().userInfoStore;
  // Lasts as long as this mount. The coins leave after one flight while the confetti stays, and
  // the next swipe starts from false because a reset unmounts the celebration.
  const [hasFlown, setHasFlown] = useState(false);
  // Both conditions must hold: 999 steps fly short only with the feature flag, and 1000 fly long
  // either way. Flags that are not there yet also give the long flight.
  const isShort = steps < SHORT_FLIGHT_BELOW_STEPS && featureFlags?.isCanUseShortConvertToCoinsAnimation;
  const { speed, playSound, soundDelay } = FLIGHTS[isShort ? 'short' : 'long'];

  // The cleanup stops a sound still waiting when the celebration unmounts or the user mutes it
  // within the delay. hasFlown keeps the sound from playing late, for example when sound is
  // switched on after the coins have gone. Clearing an undefined timer does nothing.
  useEffect(() => {
    const timer = isSoundOff || hasFlown ? undefined : setTimeout(playSound, soundDelay);
    return () => clearTimeout(timer);
  }, [isSoundOff, hasFlown, playSound, soundDelay]);

  return (
    <>
      <Animation source={confetti} speed={0.5} resizeMode="cover" style={styles.confetti} />
      {!hasFlown && (
        <Animation
          source={flyingCoins}
          speed={speed}
          onFinish={() => setHasFlown(true)}
          testID="flyingCoins"
          style={styles.coins}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  side: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 68, paddingHorizontal: 5 },
  confetti: { position: 'absolute', start: '20%', end: '20%', height: 80, opacity: 0.9 },
  coins: { position: 'absolute', end: 0, bottom: 0, width: '38%', height: 250 },
});
