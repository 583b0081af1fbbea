import { HALVREN_SEGMENT_ID, MEROVA_SEGMENT_ID, type SegmentId } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '../coins/TopBarCoins';
import { BackArrow } from './BackArrow';
import { TopBar, type TopBarProps } from './TopBar';

interface Props extends Pick<
  TopBarProps,
  'center' | 'right' | 'isBack' | 'onBackPressed' | 'isFinal' | 'colorFrom' | 'colorTo' | 'testID'
> {
  isWithCoins?: boolean;
  /** The Halvren segment gets the gradient bar, and the Merova segment its own back button. */
  segmentId?: SegmentId;
}

/** A bar without a background, with a dark title and, when asked, the user's coins. */
export function TopBarNew({ isWithCoins, right, segmentId, ...barProps }: Props) {
  if (segmentId === HALVREN_SEGMENT_ID) return <TopBar {...barProps} />;
  const isMerova = segmentId === MEROVA_SEGMENT_ID;
  return (
    <TopBar
      {...barProps}
      isDontShowGradient
      isTransparent
      isMerova={isMerova}
      backButtonIcon={isMerova ? undefined : <BackArrow size={26} color={theme.text} />}
      right={isWithCoins ? <TopBarCoins look="row" /> : right}
      testIdBack="topBackButton"
    />
  );
}
