import { getLanguage } from '@/core/i18n/locale';
import type { ScreenProps } from '@/navigation/params';
import { ScreenMaintenanceMode } from './ScreenMaintenanceMode';

/** The maintenance screen as a route, for when the server turns the home's load away. */
export function ScreenServerBusy({ params: { headLine, textMessage } }: ScreenProps<'MAINTENANCE_MODE'>) {
  const language = getLanguage();
  return (
    <ScreenMaintenanceMode texts={{ title: { [language]: headLine }, description: { [language]: textMessage } }} />
  );
}
