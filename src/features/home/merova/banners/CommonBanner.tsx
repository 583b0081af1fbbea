import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { MEROVA_BLUE_2, MEROVA_TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { CardButton } from '@/features/health/cards/CardButton';
import { Illustration } from '@/ui/images/Illustration';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { bannerMotions, useBannerMotion } from '../../banners/useBannerMotion';

const BLUE = { backgroundColor: MEROVA_BLUE_2, color: TEXT_WHITE };
const WHITE = { backgroundColor: TEXT_WHITE, color: MEROVA_TEXT_BLACK };

interface Props {
  pictures: Scene;
  title: string;
  text: string;
  buttonText: string;
  /** 1 is blue, 0 white. */
  colorMode: number;
  onClosed: () => void;
}

/** A message that slides open over the top of the page as it mounts. */
export function CommonBanner({ pictures, title, text, buttonText, colorMode, onClosed }: Props) {
  const { value: height, closeBanner } = useBannerMotion(bannerMotions.growing, onClosed);
  const growth = useAnimatedStyle(() => ({ height: height.get() }));
  const { backgroundColor, color } = colorMode === 1 ? BLUE : WHITE;

  return (
    <Animated.View role="alert" testID="merovaBanner" style={[styles.banner, { backgroundColor }, growth]}>
      <View style={styles.content}>
        <Illustration pictures={pictures} size={104} />
        <View style={styles.message}>
          <TitleMedMerova color={color} textAlign="start" fontSize={17}>
            {title}
          </TitleMedMerova>
          <TextMedMerova color={color} fontSize={14}>
            {text}
          </TextMedMerova>
          <CardButton text={buttonText} onPress={closeBanner} testID="merovaBannerClose" style={styles.button} />
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderBottomStartRadius: 16,
    borderBottomEndRadius: 16,
    boxShadow: theme.shadow.raised,
  },
  content: { height: bannerMotions.growing.shown, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  message: { flex: 1, gap: 2 },
  button: { alignSelf: 'flex-end', minWidth: 0, height: 40, marginTop: 8, paddingHorizontal: 20 },
});
