import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { routes } from '@/navigation/routes';
import { isTab } from '@/navigation/tabs';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';

export function MyCouponsTopBar({ isMerova }: { isMerova?: boolean }) {
  return (
    <ScreenTopBar
      isBack={getIsCorvenaOrg() || !isTab(routes.MyCoupons)}
      isWithCoins={!isMerova}
      title={t('MyCoupons:topBar.title', null, convertAppTypeToSegment())}
    />
  );
}
