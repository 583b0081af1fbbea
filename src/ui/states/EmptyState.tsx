/*
 * Lays out a centred message for a place without content: a picture, a heading, and if given a
 * description and a button. A picture is either an image source, which `PictureDisc` sets on a
 * tinted disc, or a finished element, which is drawn as it is. Nothing is kept in state; the
 * button only calls the action it was given. `FailedState` builds its full form on this.
 */
import { Image, type ImageProps } from 'expo-image';
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/editions/theme';
import { PendrixButton } from '../buttons/PendrixButton';
import { TextBase } from '../text/texts';

interface Props extends ViewProps {
  /** A square illustration, which is set on a disc in the edition's tint; or an element that stands by itself. */
  picture: ImageProps['source'] | ReactElement;
  title: string;
  /**
   * An empty string counts as none: `!!` turns it into false, so no bare string lands in a `View`,
   * where React Native does not allow text.
   */
  description?: string;
  /** The way on from here. */
  action?: { text: string; onPress: () => void; color?: string; isFinal?: boolean };
}

/** Fills the place of content that isn't there, and says why. */
export function EmptyState({ picture, title, description, action, style, ...viewProps }: Props) {
  // The caller's style comes after `root` and wins over it, while the other view props, such as a
  // role or a test id, go to the outer view.
  return (
    <View {...viewProps} style={[styles.root, style]}>
      {isValidElement(picture) ? picture : <PictureDisc source={picture} />}
      <TextBase role="heading" isCentered style={styles.title}>
        {title}
      </TextBase>
      {!!description && (
        <TextBase isCentered style={styles.description}>
          {description}
        </TextBase>
      )}
      {action && (
        <PendrixButton
          text={action.text}
          backgroundColor={action.color}
          onPress={action.onPress}
          isFinal={action.isFinal}
          style={styles.action}
        />
      )}
    </View>
  );
}

/**
 * The picture is decoration, so screen readers pass over it. The disc measures 72 + 2 * 26 = 124
 * across, and its radius of 64 is more than half of that, which makes it round.
 */
export function PictureDisc({ source }: Pick<ImageProps, 'source'>) {
  return (
    <View aria-hidden style={styles.disc}>
      <Image source={source} contentFit="contain" accessibilityLabel="" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 28 },
  disc: { padding: 26, marginBottom: 12, borderRadius: 64, backgroundColor: theme.tint },
  picture: { width: 72, height: 72 },
  title: { fontSize: 20, fontFamily: theme.fonts.bold, color: theme.text },
  description: { maxWidth: 300, fontSize: 16, lineHeight: 22, fontFamily: theme.fonts.regular, color: theme.textMuted },
  action: { minWidth: 170, marginTop: 16, paddingHorizontal: 24 },
});
