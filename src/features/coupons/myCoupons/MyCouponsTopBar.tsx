import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { routes } from '@/navigation/routes';
import { isTab } from '@/navigation/tabs';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

export function MyCouponsTopBar({ isMerova }: { isMerova?: boolean }) {
  const title = t('MyCoupons:topBar.title', null, convertAppTypeToSegment());
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack isWithCoins BodyText={title} />;
  return (
    <TopBar
      isBack={!isTab(routes.MyCoupons)}
      isMerova={isMerova}
      center={<HeadLine isMerova={isMerova}>{title}</HeadLine>}
      right={!isMerova && <TopBarCoins />}
    />
  );
}
