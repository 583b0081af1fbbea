import { Image, StyleSheet, type ImageProps } from 'react-native';

interface Props extends Pick<ImageProps, 'onLoad' | 'onError'> {
  uri: string;
}

/**
 * A photo or a served file that covers its place in a view which `shareView` captures. Android cannot capture those that
 * `CommonImage` draws. Bundled drawings are no trouble there, and have to stay: this one knows only pictures made of pixels.
 */
export function CapturablePicture({ uri, ...listeners }: Props) {
  // A picture that fades in could be captured half there.
  return <Image {...listeners} source={{ uri }} resizeMode="cover" fadeDuration={0} style={StyleSheet.absoluteFill} />;
}
