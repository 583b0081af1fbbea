import { View, type ViewStyle } from 'react-native';

/** A gap in a column. */
export function VerticalSpace({ height, minHeight, flex }: Pick<ViewStyle, 'height' | 'minHeight' | 'flex'>) {
  return <View style={{ height: height || undefined, minHeight: minHeight || undefined, flex: flex || undefined }} />;
}
