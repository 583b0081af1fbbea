/*
 * Chooses between the CORVENA_ORG bar, which is given just the title, and the common bar with a
 * headline and the user's coins.
 */
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

interface Props {
  title: string;
  /**
   * Follows the running app type when left out. It plays no part in CORVENA_ORG, whose bar is
   * returned first.
   */
  isMerova?: boolean;
}

/** The bar of every group screen, in the edition's look. */
export function GroupsTopBar({ title, isMerova = getAppType() === appTypes.MEROVA }: Props) {
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack BodyText={title} />;
  return (
    <TopBar
      isBack
      isMerova={isMerova}
      center={
        <HeadLine isMerova={isMerova} isSmallScreen>
          {title}
        </HeadLine>
      }
      right={<TopBarCoins />}
    />
  );
}
