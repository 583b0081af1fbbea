/*
 * Draws a banner at the bottom of the Halvren home with today's steps against the goal. The outer
 * component decides from the home's store whether the banner is due, and the inner one holds the
 * motion, the words and the button. Closing goes through the motion hook, whose callback clears
 * the store's flag and so unmounts the inner part. When the text is read out instead, nothing is
 * drawn.
 */
import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { appTypes, getAppType } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_2, HALVREN_YELLOW, TEXT_WHITE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { createText } from '@/ui/text/createText';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { useStoreHome } from '../store/useStoreHome';
import { bannerMotions, useBannerMotion } from './useBannerMotion';
import { useSpokenBanner } from './useSpokenBanner';

/**
 * Half of this, 42, lifts the disc above the card's top edge. The window has the same 42 as top
 * padding, because it clips its content and would otherwise cut the disc in two.
 */
const PICTURE_SIZE = 84;

const Description = createText({
  fontFamily: FONT_SANS_REGULAR,
  fontSize: 16,
  isUnscaled: true,
  color: TEXT_WHITE,
  textAlign: 'center',
});

interface OpenBannerProps {
  dailySteps: number;
  stepsPerDay: number;
  onClosed: () => void;
}

function OpenBanner({ dailySteps, stepsPerDay, onClosed }: OpenBannerProps) {
  // The hook gets `onClosed` and gives back `closeBanner`, so the button does not touch the
  // store's flag itself.
  const { value, closeBanner } = useBannerMotion(bannerMotions.actualSteps, onClosed);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: value.get() }] }));
  // With 5,360 of 7,500 steps this is 2,140, and the shoe and the deficit text are chosen. At
  // exactly 7,500 it is 0 and at 8,000 it is −500, and both count as reached. The negative figure
  // is formatted too, but only the deficit text uses it.
  const stepsToGoal = stepsPerDay - dailySteps;
  const isStepsGoalReached = stepsToGoal <= 0;
  const figures = { actualSteps: formatWithCommas(dailySteps), stepsNeeded: formatWithCommas(stepsToGoal) };
  const text = isStepsGoalReached
    ? t('home:bannerActualSteps.target.description')
    : t('home:bannerActualSteps.deficit.description', figures);
  // Every hook of this component has to stay above this return, because the answer can change
  // while the banner is open.
  if (useSpokenBanner(text)) return null;

  return (
    <ClearOfToasts style={styles.window}>
      <Animated.View role="alert" testID="bannerActualSteps" style={[styles.background, slide]}>
        <View style={styles.disc}>
          <CommonImage source={isStepsGoalReached ? bullseye : runningShoe} width="66%" height="66%" />
        </View>
        <Description fontSize={isStepsGoalReached ? 18 : 16} lineHeight={25}>
          {text}
        </Description>
        <PendrixButton
          text={t('home:bannerActualSteps.close.button')}
          testID="closeActualSteps"
          backgroundColor={TEXT_WHITE}
          textColor={HALVREN_DARK_BLUE_2}
          style={styles.button}
          onPress={closeBanner}
        />
      </Animated.View>
    </ClearOfToasts>
  );
}

/**
 * Rises out of Halvren's tab bar after each load of the home, and tells how today's steps stand against the goal. With a
 * screen reader it is only spoken.
 */
export const BannerActualSteps = observer(function BannerActualSteps() {
  const storeHome = useStoreHome();
  const { isBannerActualStepsVisible, isAwaitingGarmin, dailySteps, stepsPerDay } = storeHome;
  // Remembers that the banner was already due. While it is false, waiting for Garmin holds the
  // banner back; once it is true, a new wait no longer matters.
  const [isOpen, setIsOpen] = useState(false);
  // A return syncs only once it is open, and must not take it away.
  const isDue = isBannerActualStepsVisible && (isOpen || !isAwaitingGarmin) && !!dailySteps && !!stepsPerDay;
  // Set during render, so React renders again at once with the new value. It settles after one
  // pass: opening keeps `isDue` true, and closing keeps it false. Steps or a goal of 0 or
  // undefined also close the banner.
  if (isDue !== isOpen) setIsOpen(isDue);
  if (getAppType() !== appTypes.HALVREN || !isDue) return null;
  return (
    <OpenBanner
      // New figures slide in afresh.
      key={`${dailySteps}/${stepsPerDay}`}
      dailySteps={dailySteps}
      stepsPerDay={stepsPerDay}
      onClosed={() => (storeHome.isBannerActualStepsVisible = false)}
    />
  );
});

const styles = StyleSheet.create({
  // Clips the banner at the tab bar's edge while it slides.
  window: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    paddingTop: PICTURE_SIZE / 2,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  background: {
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 24,
    paddingBottom: 18,
    // The home behind it has the same colour.
    borderWidth: 3,
    borderBottomWidth: 0,
    borderColor: HALVREN_YELLOW,
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: HALVREN_DARK_BLUE_2,
  },
  disc: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    marginTop: -PICTURE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: HALVREN_YELLOW,
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: TEXT_WHITE,
  },
  button: { height: 38, paddingHorizontal: 28 },
});
