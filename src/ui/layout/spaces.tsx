import { View, type ViewStyle } from 'react-native';

/** A gap in a column. */
export function VerticalSpace({ height, minHeight, flex }: Pick<ViewStyle, 'height' | 'minHeight' | 'flex'>) {
  return <View style={{ height: height || undefined, minHeight: minHeight || undefined, flex: flex || undefined }} />;
}

/** A gap in a row. */
export function HorizontalSpace({ width }: Pick<ViewStyle, 'width'>) {
  return <View style={{ width }} />;
}
