import { createContext, use, useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';

/** The height of a top bar, and the side of its buttons. */
export const TOP_BAR_HEIGHT = 60;

const TintContext = createContext(theme.onAccent);

/** The colour that reads on the enclosing top bar, for a text or an icon of one's own. */
export const useTopBarTint = () => use(TintContext);

interface Props {
  start?: ReactNode;
  center?: ReactNode;
  end?: ReactNode;
  /**
   * "centered" keeps `center` in the middle of the screen while it fits; "wide" hands it all but a button's width on
   * each side; "fill" hands it all that `start` and `end` leave, and starts it beside `start`.
   */
  layout?: 'centered' | 'wide' | 'fill';
  /** The colour of its titles, icons and coin total. */
  tintColor: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const LEAST_SIDE_WIDTH = { centered: 16, wide: TOP_BAR_HEIGHT, fill: 16 };

/** The three slots that every top bar is made of. */
export function TopBarRow({ start, center, end, layout = 'centered', tintColor, style, testID }: Props) {
  const [widths, setWidths] = useState({ start: 0, end: 0 });
  const least = LEAST_SIDE_WIDTH[layout];
  const sideOf = (name: keyof typeof widths) => ({
    width: Math.max(least, widths[name]),
    equalWidth: layout === 'centered' ? Math.max(least, widths.start, widths.end) : undefined,
    onWidth: (width: number) => setWidths((known) => ({ ...known, [name]: width })),
  });
  return (
    <TintContext value={tintColor}>
      <View testID={testID} style={[styles.row, style]}>
        <Side {...sideOf('start')} justifyContent="flex-start">
          {start}
        </Side>
        <View style={styles[layout]}>{center}</View>
        <Side {...sideOf('end')} justifyContent="flex-end">
          {end}
        </Side>
      </View>
    </TintContext>
  );
}

type SideProps = PropsWithChildren<{ width: number; equalWidth?: number; onWidth: (width: number) => void }> &
  Pick<ViewStyle, 'justifyContent'>;

// Equal sides centre the title. Each is held to its content's width, which flexbox on phones does not do by itself; it
// also shares out only what such least widths leave, so both start from the wider one's and shrink before the title does.
function Side({ width, equalWidth, onWidth, justifyContent, children }: SideProps) {
  return (
    <View
      style={[
        styles.side,
        equalWidth !== undefined && [styles.growing, { flexBasis: equalWidth }],
        { justifyContent, minWidth: width },
      ]}
    >
      <View style={styles.side} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  side: { flexDirection: 'row', alignItems: 'center' },
  growing: { flexGrow: 1, flexShrink: 1000 },
  centered: { flexShrink: 1, minWidth: '33%', alignItems: 'center' },
  wide: { flex: 1, alignItems: 'center' },
  fill: { flex: 1 },
});
