import { StyleSheet, useWindowDimensions } from 'react-native';
import { ImageWithCache } from '@/ui/images/ImageWithCache';

const HEIGHT = 189;
const GREATEST_SHARE_OF_WINDOW = 0.22;

/** An item's big picture. On a short phone it gives way to the text. */
export function ArticleImage({ uri }: { uri: string | null | undefined }) {
  const height = Math.min(HEIGHT, useWindowDimensions().height * GREATEST_SHARE_OF_WINDOW);
  return <ImageWithCache testID="articleImage" uri={uri} style={[styles.picture, { height }]} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderBottomStartRadius: 20, borderBottomEndRadius: 20 },
});
