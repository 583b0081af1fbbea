import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { TopBarCoins } from '../coins/TopBarCoins';
import type { BackIconProps } from './BackIcon';
import { CorvenaOrgCommonTopBar } from './CorvenaOrgCommonTopBar';
import { HeadLine } from './HeadLine';
import { TopBar } from './TopBar';
import { TopBarNew } from './TopBarNew';

interface Props extends Pick<BackIconProps, 'isFinal'> {
  title?: string;
  /** A small picture before the title, in CORVENA_ORG. */
  image?: ReactNode;
  isBack?: boolean;
  isWithCoins?: boolean;
  /** In place of the segment's own. */
  coinsLook?: 'race';
  /** Without the organisation's gradient. */
  isLight?: boolean;
  testID?: string;
}

/** The bar of an inner screen, in the edition's own look: white in MEROVA, clear in TUSLAN, a large title in CORVENA_ORG. */
export const ScreenTopBar = observer(function ScreenTopBar({ title, image, coinsLook, isLight, ...props }: Props) {
  const { isBack = true, isFinal, isWithCoins, testID } = props;
  const { segmentId } = useRootStore().userInfoStore;
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar {...props} isBack={isBack} BodyText={title} image={image} />;

  const isMerova = segmentId === MEROVA_SEGMENT_ID || getAppType() === appTypes.MEROVA;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  const heading = title ? <HeadLine isMerova={isMerova}>{title}</HeadLine> : null;
  if (isLight)
    return <TopBarNew {...props} isBack={isBack} segmentId={isMerova ? MEROVA_SEGMENT_ID : null} center={heading} />;
  return (
    <TopBar
      isBack={isBack}
      isFinal={isFinal}
      isWiderCenter={!isWithCoins}
      isMerova={isMerova}
      isDontShowGradient={isTuslan}
      isTransparent={isTuslan}
      center={heading}
      right={isWithCoins && <TopBarCoins look={coinsLook} />}
      testID={testID}
    />
  );
});
