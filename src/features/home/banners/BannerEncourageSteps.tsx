import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { useStoreHome } from '../store/useStoreHome';
import { getEncourageContent } from './encourageContent';
import { closeEncourageStepsBanner } from './encourageSteps';
import { bannerMotions, useBannerMotion } from './useBannerMotion';

const MOTION = bannerMotions.encourageSteps;

const OpenBanner = observer(function OpenBanner() {
  const storeHome = useStoreHome();
  const { value, isClosing, closeBanner } = useBannerMotion(MOTION, storeHome.hideEncourageStepsBanner);
  const slide = useAnimatedStyle(() => ({
    opacity: 1 - value.get() / MOTION.hidden,
    transform: [{ translateY: value.get() }],
  }));
  const content = getEncourageContent(storeHome);
  if (!content) return null;

  function close() {
    if (isClosing) return;
    closeBanner();
    void closeEncourageStepsBanner(storeHome);
  }

  return (
    <Animated.View role="alert" testID="bannerEncourageSteps" style={[styles.banner, slide]}>
      <View style={styles.words}>
        <TitleBig color={theme.text}>{content.title}</TitleBig>
        <TextRegular color={theme.textMuted}>{content.text}</TextRegular>
        <PendrixButton text={content.button} testID="closeEncourageSteps" style={styles.button} onPress={close} />
      </View>
      <Illustration pictures={content.pictures} size={112} />
    </Animated.View>
  );
});

/** Slides down over the home to cheer a user who has passed a steps mark. */
export const BannerEncourageSteps = observer(function BannerEncourageSteps() {
  return useStoreHome().encourageStepsPopupIsVisible ? <OpenBanner /> : null;
});

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderBottomStartRadius: 20,
    borderBottomEndRadius: 20,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  words: { flex: 1, gap: 2 },
  button: { height: 40, alignSelf: 'flex-start', marginTop: 8, paddingHorizontal: 20 },
});
