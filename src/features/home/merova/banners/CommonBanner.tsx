import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { MEROVA_BLUE_2, MEROVA_TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import type { Scene } from '@/editions/sets/types';
import { CardButton } from '@/features/health/cards/CardButton';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { TopBanner } from '../../banners/TopBanner';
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
    <TopBanner
      testID="merovaBanner"
      spokenText={`${title} ${text}`}
      pictures={pictures}
      backgroundColor={backgroundColor}
      contentHeight={bannerMotions.growing.shown}
      motion={growth}
    >
      <TitleMedMerova color={color} textAlign="start" fontSize={17}>
        {title}
      </TitleMedMerova>
      <TextMedMerova color={color} fontSize={14}>
        {text}
      </TextMedMerova>
      <CardButton text={buttonText} onPress={closeBanner} testID="merovaBannerClose" style={styles.button} />
    </TopBanner>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', minWidth: 0, height: 40, marginTop: 8, paddingHorizontal: 20 },
});
