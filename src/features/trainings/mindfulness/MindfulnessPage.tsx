/*
 * Lays out the full-screen page that the mindfulness start and end screens share, along with their
 * text styles and main button. The page stacks a ground image, then a column whose flexible sky
 * pushes the children to the bottom, then the back button. Callers control the vertical rhythm
 * themselves by placing spacers among the children.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { HALVREN_DARK_BLUE_5, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import lake from '@/resources/pictures/mindfulness/lake.svg';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { useServedSource } from '@/ui/served/useServedSource';
import { createText } from '@/ui/text/createText';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { BackIcon } from './BackIcon';
import { spacing } from './spacing';

export const Description = createText({
  fontFamily: theme.fonts.regular,
  fontSize: 17,
  color: TEXT_WHITE,
  textAlign: 'center',
});
export const TitleText = createText({
  fontFamily: theme.fonts.bold,
  fontSize: 28,
  color: TEXT_WHITE,
  textAlign: 'center',
});

/**
 * The caller's props are spread first, so the testID, colour and size set here win over them. The
 * observer wrapper lets the button follow the main colour if that is observable.
 */
export const OkButton = observer(function OkButton(
  props: Required<Pick<ButtonProps, 'text' | 'onPress'>> & Pick<ButtonProps, 'isLoading'>,
) {
  return (
    <PendrixButton {...props} testID="mindfulnessOkButton" backgroundColor={useMainColor()} style={styles.button} />
  );
});

interface Props extends PropsWithChildren {
  /** Floats in our sky, in the room that the children leave. */
  picture: number;
  onBackPressed?: () => void;
}

/** A lake at dusk, with the children stacked from the bottom. */
export const MindfulnessPage = observer(function MindfulnessPage({ picture, onBackPressed, children }: Props) {
  // The picture is drawn only while the ground is the bundled lake. With any other source the sky
  // stays empty but keeps its room, so the children do not move.
  const ground = useServedSource('mindfulnessGround', lake);
  return (
    <View style={styles.page}>
      <CrossPlatformStatusBar />
      <CommonImage source={ground} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.stack}>
        <View style={styles.sky}>{ground === lake && <CommonImage source={picture} style={styles.picture} />}</View>
        {children}
      </View>
      <BackIcon onBackPressed={onBackPressed} />
    </View>
  );
});

/**
 * The sky has flex 1 and takes what the children leave; a taller text therefore shrinks the sky
 * and, through its 40% height, the picture too. The back button needs no place in this column
 * because it is positioned absolutely and rendered last, above the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: HALVREN_DARK_BLUE_5 },
  stack: { flex: 1, alignItems: 'center', paddingHorizontal: 28 },
  sky: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', paddingBottom: 28 },
  picture: { height: '40%' },
  button: { width: 242, height: spacing.buttonHeight, borderWidth: 1, borderColor: TEXT_WHITE },
});
