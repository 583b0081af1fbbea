import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';

/** Never rejects: after a failure the banner stays as it was. */
export async function updateRaceBannerHome({ sharedHome, changes }: RootStore): Promise<void> {
  try {
    sharedHome.race = await changes.ask(() => httpCall('getRaceBannerData'));
  } catch (error) {
    logException(error, 'updateRaceBannerHome');
  }
}

/** The home shows at once, and its banner follows. */
export function backToHome(): void {
  navigate(routes.BOTTOM_TAB_HOME);
  void updateRaceBannerHome(getRootStore());
}
