import { createContext, use, useLayoutEffect, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';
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
  const [startWidth, setStartWidth] = useState(0);
  const [endWidth, setEndWidth] = useState(0);
  const minWidth = LEAST_SIDE_WIDTH[layout];
  // What the wider side has more is set against it, as far as the title leaves room. (Were it to shrink, a browser and a
  // phone would take a fraction of a pixel from the title, too, and cut its end.)
  const balance = (maxWidth: number) => <View style={[styles.balance, { maxWidth: Math.max(0, maxWidth) }]} />;
  return (
    <TintContext value={tintColor}>
      <View testID={testID} style={[styles.row, style]}>
        <Side onWidth={setStartWidth} style={{ minWidth, justifyContent: 'flex-start' }}>
          {start}
        </Side>
        {layout === 'centered' ? (
          <View style={styles.centered}>
            {balance(endWidth - startWidth)}
            <View style={styles.center}>{center}</View>
            {balance(startWidth - endWidth)}
          </View>
        ) : (
          <View style={styles[layout]}>{center}</View>
        )}
        <Side onWidth={setEndWidth} style={{ minWidth, justifyContent: 'flex-end' }}>
          {end}
        </Side>
      </View>
    </TintContext>
  );
}

type SideProps = PropsWithChildren<{ onWidth: (width: number) => void; style: ViewStyle }>;

/** As wide as its content, whatever the title's length: a phone would measure it by the room that it has. */
function Side({ onWidth, style, children }: SideProps) {
  const view = useRef<ViewInstance>(null);
  // `onLayout` comes after the first picture, and the title would jump.
  useLayoutEffect(() => onWidth(view.current?.offsetWidth ?? 0), [onWidth]);
  return (
    <View ref={view} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)} style={[styles.side, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: TOP_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  side: { flexDirection: 'row', alignItems: 'center' },
  centered: { flex: 1, minWidth: '33%', flexDirection: 'row', justifyContent: 'center' },
  center: { flexShrink: 1, alignItems: 'center' },
  balance: { flexGrow: 1 },
  wide: { flex: 1, alignItems: 'center' },
  fill: { flex: 1 },
});
