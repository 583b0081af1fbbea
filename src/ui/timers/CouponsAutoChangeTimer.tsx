import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import {
  BACKGROUND_WHITE,
  BLACK_HEX,
  CORVENA_ORG_BORDER_LIGHT_RED,
  RED_3,
  RED_4,
  TEXT_WHITE,
  TUSLAN_ORANGE,
} from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { FONT_BOLD } from '@/editions/fonts';
import { scaleText } from '@/editions/scale';
import { getLtrRow } from '../layout/ltrRow';
import { TextRegular } from '../text/texts';
import { LOGO_SIZE } from './couponLayout';
import { getTimeLeft, SECONDS_IN_DAY, timerLabels, type TimeField } from './timeUnits';

export interface CouponTimerLook {
  /** A coupon's own timer, which counts in hours however many they are. */
  isCouponTimer?: boolean;
  isCardBig?: boolean;
  isCouponInfoScreen?: boolean;
  /** Without it the row floats over the top edge of its card. */
  containerStyle?: StyleProp<ViewStyle>;
}

const CAROUSEL_DAYS_FROM = 3 * SECONDS_IN_DAY + 1;
const mainColor = byEdition({
  default: RED_3,
  HALVREN: RED_4,
  TUSLAN: TUSLAN_ORANGE,
  CORVENA_ORG: CORVENA_ORG_BORDER_LIGHT_RED,
});

const carousel = {
  height: 0.7 * LOGO_SIZE,
  digitsSize: 22,
  labelSize: 12,
  top: -22,
  start: 10,
  gap: 3,
  color: TEXT_WHITE,
  fill: { backgroundColor: mainColor, boxShadow: `0 3px 4.65px ${withOpacity(BLACK_HEX, 0.29)}` },
};
const looks = {
  carousel,
  bigCard: { ...carousel, top: -26 },
  // The boxes of "hours", "minutes" and "seconds" just fit beside the logo.
  card: { ...carousel, height: 0.55 * LOGO_SIZE, digitsSize: 18.5, labelSize: 11, top: -19.25, start: 4, gap: 2 },
  infoScreen: { ...carousel, digitsSize: 24, gap: 20, color: mainColor, fill: { backgroundColor: BACKGROUND_WHITE } },
};

function getLook({ isCouponTimer, isCardBig, isCouponInfoScreen }: CouponTimerLook) {
  if (isCouponInfoScreen) return looks.infoScreen;
  if (!isCouponTimer) return looks.carousel;
  return isCardBig ? looks.bigCard : looks.card;
}

/** A number of seconds as the small coloured boxes of a coupon. It does not tick: `Timer` does. */
export function CouponsAutoChangeTimer({ until, containerStyle, ...place }: CouponTimerLook & { until: number }) {
  const look = getLook(place);
  const { top, start, gap } = look;
  const fields = getTimeLeft(until, place.isCouponTimer ? Infinity : CAROUSEL_DAYS_FROM);

  return (
    <View
      role="timer"
      testID="couponTimer"
      style={[styles.row, getLtrRow(), { gap }, containerStyle ?? [styles.floating, { top, start }]]}
    >
      {fields.map((field) => (
        <Box key={field.timeUnit} {...field} look={look} />
      ))}
    </View>
  );
}

/** Takes plain values and a constant look, so that a tick redraws only the boxes that changed. */
const Box = observer(function Box({ timeUnit, digits, look }: TimeField & { look: ReturnType<typeof getLook> }) {
  const { height, digitsSize, labelSize, color, fill } = look;
  return (
    <View style={[styles.box, fill, { height, minWidth: 0.8 * height }]}>
      <TextRegular color={color} fontSize={digitsSize} lineHeight={scaleText(digitsSize)} style={styles.digits}>
        {digits}
      </TextRegular>
      <TextRegular color={color} fontSize={labelSize} lineHeight={scaleText(labelSize)}>
        {t(timerLabels[timeUnit], { count: digits })}
      </TextRegular>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  floating: { position: 'absolute', zIndex: 30 },
  box: { borderRadius: 5, paddingHorizontal: 2, alignItems: 'center', justifyContent: 'center' },
  digits: { fontFamily: FONT_BOLD, fontVariant: ['tabular-nums'] },
});
