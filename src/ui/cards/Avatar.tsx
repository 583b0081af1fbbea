import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { onceBack } from '@/core/state/onceBack';
import { theme } from '@/editions/theme';
import { isMissing } from '../images/isMissing';
import { TextBase } from '../text/texts';

interface Props {
  /** The person or group, shown as initials where there is no picture at all. */
  name: string | undefined;
  uri?: string | null;
  /** The default picture, for a missing `uri` or one that fails to load. */
  fallback?: ImageProps['source'];
  size?: number;
  /** For a coloured border. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

function initialsOf(name = '') {
  const firstLetters = name.split(/\s+/).flatMap((word) => word.match(/[\p{L}\p{N}]/u) ?? []);
  // The non-joiner keeps two Arabic initials from reading as a word.
  return firstLetters.slice(0, 2).join('\u200C').toUpperCase();
}

/** The round picture of a person or group. Screen readers skip it: the name always stands beside it, or on its button. */
export function Avatar({ name, uri, fallback, size = 44, style, testID }: Props) {
  const [failure, setFailure] = useState<{ uri: string; isFinal: boolean }>();
  useEffect(() => (failure && !failure.isFinal ? onceBack(() => setFailure(undefined)) : undefined), [failure]);
  const ownUri = uri && uri !== failure?.uri ? uri : undefined;
  const source = ownUri ? { uri: ownUri } : fallback;

  return (
    <View
      aria-hidden
      testID={testID}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {source ? (
        <Image
          source={source}
          accessibilityLabel=""
          onError={(event) => ownUri && setFailure({ uri: ownUri, isFinal: isMissing(event) })}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <TextBase style={[styles.initials, { fontSize: size * 0.38 }]}>{initialsOf(name)}</TextBase>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: theme.tint },
  initials: { fontFamily: theme.fonts.bold, color: theme.accentText },
});
