import { syncWithCodePush } from '@/core/versions/scriptUpdates';
import type { MerovaHomeData } from '@/features/health/contract';
import { runStartChecks } from '../../startChecks/startChecks';
import type { StoreHome } from '../../store/StoreHome';

/** Raises the notices that all homes share. An update goes before a campaign. Never rejects. */
export async function runNoticeChecks(homeData: MerovaHomeData, storeHome: StoreHome): Promise<void> {
  await syncWithCodePush(homeData.mandatoryJsVersion, storeHome);
  // An open one keeps its content.
  if (!storeHome.isOnOpenModalVisible) storeHome.onOpenModal = homeData.onOpenModal;
  await runStartChecks({ userInfo: homeData.userInfo, home: {} }, storeHome);
}
