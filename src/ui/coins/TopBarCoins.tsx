import { observer } from 'mobx-react-lite';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID, type SegmentId } from '@/core/segmentIds';
import { FONT_RUBIK_BOLD } from '@/editions/fonts';
import { CoinImage } from '../images/CoinImage';
import { TextBase } from '../text/texts';
import { useTopBarTint } from '../topBar/TopBarRow';
import { coinLooks } from './coinLooks';
import { CoinsFigure } from './CoinsFigure';
import { StackedCoinsImage } from './StackedCoinsImage';

type LookName = keyof typeof coinLooks;

interface Props {
  /** One of `coinLooks`; the look of the user's segment unless given. */
  look?: LookName;
  /** Shown in place of the user's total. */
  coins?: number;
  /** The `bar` look only. */
  isBold?: boolean;
  /** The number's colour; the bar's tint unless given. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

function getSegmentLook(segmentId: SegmentId): LookName {
  if (segmentId === MEROVA_SEGMENT_ID) return 'tab';
  return segmentId === TUSLAN_APP_SEGMENT_ID ? 'tuslan' : 'bar';
}

/** The user's coin total with the segment's coin, for the end of a top bar. */
export const TopBarCoins = observer(function TopBarCoins({ look, coins, isBold, color, style }: Props) {
  const user = useRootStore().userInfoStore;
  const tint = useTopBarTint();
  const name = look ?? getSegmentLook(user.segmentId);
  const { box, text, coinSize, format } = coinLooks[name];
  const amount = coins ?? user.coinsTotal;
  const label = t(name === 'tab' ? 'HomeMerova:accessibility.header.coins' : 'article:header.coinsLabel.alt', {
    coins: format(amount),
  });

  return (
    <View accessible role="img" aria-label={label} style={[box, style]}>
      {name === 'column' ? (
        <>
          <CoinsFigure coins={amount} testID="coinsTotal" style={text} />
          <StackedCoinsImage style={{ width: coinSize, height: coinSize }} />
        </>
      ) : (
        <>
          <TextBase
            color={color ?? tint}
            testID={name === 'tab' ? 'merovaCoinsAmount' : 'coinsTotal'}
            style={[text, isBold && name === 'bar' && { fontFamily: FONT_RUBIK_BOLD }]}
          >
            {format(amount)}
          </TextBase>
          <CoinImage size={coinSize} />
        </>
      )}
    </View>
  );
});
