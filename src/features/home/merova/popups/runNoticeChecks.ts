import { syncWithCodePush } from '@/core/versions/scriptUpdates';
import { checkIsMandatoryVersionExists } from '@/core/versions/storeUpdate';
import type { MerovaHomeData } from '@/features/health/contract';
import { checkShouldShowOnOpenModalPopup } from '../../startChecks/checks';
import type { StoreHome } from '../../store/StoreHome';

/** When the user has come: raises the notices that all homes share. An update goes before a campaign. Never rejects. */
export async function runNoticeChecks(homeData: MerovaHomeData, storeHome: StoreHome): Promise<void> {
  await syncWithCodePush(homeData.mandatoryJsVersion, storeHome);
  await checkIsMandatoryVersionExists(storeHome);
  // An open one keeps its content.
  if (storeHome.isOnOpenModalVisible) return;
  storeHome.onOpenModal = homeData.onOpenModal;
  checkShouldShowOnOpenModalPopup(storeHome);
}
