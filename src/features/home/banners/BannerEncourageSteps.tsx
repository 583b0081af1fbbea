/*
 * Shows the encourage banner while the store's flag is up, with its words and pictures chosen from
 * the store. Closing starts the slide and also calls the feature's own close function, without
 * waiting for it. The motion hook holds the store's hide method as its callback, so the flag is
 * left to the hook.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { useStoreHome } from '../store/useStoreHome';
import { getEncourageContent } from './encourageContent';
import { closeEncourageStepsBanner } from './encourageSteps';
import { TopBanner } from './TopBanner';
import { bannerMotions, useBannerMotion } from './useBannerMotion';

const MOTION = bannerMotions.encourageSteps;

const OpenBanner = observer(function OpenBanner() {
  const storeHome = useStoreHome();
  const { value, isClosing, closeBanner } = useBannerMotion(MOTION, storeHome.hideEncourageStepsBanner);
  // Opacity follows the slide: at `hidden` it is 1 − 1 = 0, halfway 0.5, and at rest 1. `hidden`
  // must therefore not be 0.
  const slide = useAnimatedStyle(() => ({
    opacity: 1 - value.get() / MOTION.hidden,
    transform: [{ translateY: value.get() }],
  }));
  const content = getEncourageContent(storeHome);
  if (!content) return null;

  function close() {
    // A second press during the slide would run the close function again.
    if (isClosing) return;
    closeBanner();
    void closeEncourageStepsBanner(storeHome);
  }

  return (
    <TopBanner
      testID="bannerEncourageSteps"
      spokenText={`${content.title} ${content.text}`}
      pictures={content.pictures}
      served={content.served}
      motion={slide}
    >
      <TitleBig color={theme.text}>{content.title}</TitleBig>
      <TextRegular color={theme.textMuted}>{content.text}</TextRegular>
      <PendrixButton text={content.button} testID="closeEncourageSteps" style={styles.button} onPress={close} />
    </TopBanner>
  );
});

/** Slides down over the home to cheer a user who has passed a steps mark. */
export const BannerEncourageSteps = observer(function BannerEncourageSteps() {
  // The motion hook lives in the inner component, so each opening mounts it anew.
  return useStoreHome().encourageStepsPopupIsVisible ? <OpenBanner /> : null;
});

const styles = StyleSheet.create({
  button: { height: 40, alignSelf: 'flex-end', marginTop: 8, paddingHorizontal: 20 },
});
