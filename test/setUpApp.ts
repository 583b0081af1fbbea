import { clearHttpHeaders, setHttpHeaders } from '@/core/server/headers';
import { setProps } from '@/core/user/setProps';
import { settings } from '@/platform/settings';
import type { Edition, Settings } from '@/platform/settings/types';
import { phoneControls } from '@/platform/simulator/controls';
import { switchOn } from '@/platform/simulator/state';
import type { PhoneChanges } from '@/platform/simulator/types';
import { createRootStore } from '@/shell/RootStore';
import { type Language, localeOf } from '@devserver/localized';
import { userInfoOf } from '@devserver/people/userInfo';
import { phoneSetupOf } from '@devserver/phoneSetup';
import { connectBackend } from './connectBackend';

interface Options {
  edition?: Edition;
  user?: 'demo' | 'none';
  language?: Language;
  phone?: PhoneChanges;
  settings?: Partial<Settings>;
}

/**
 * A fresh root store, simulated phone and development server: by default Pendrix, in English, signed in as the demo
 * member. Nothing is drawn, and no start-up logic runs.
 */
export function setUpApp({ edition = 'PENDRIX', user = 'demo', language = 'en', ...rest }: Options = {}) {
  const server = connectBackend();
  const setup = phoneSetupOf(server.world, { edition, user, language, ...rest });
  for (const name of Object.keys(settings)) Reflect.deleteProperty(settings, name);
  // Logs leave in timed batches, which would outlive the test.
  Object.assign(settings, setup.settings, { LOG_URL: rest.settings?.LOG_URL });
  switchOn(setup);

  const rootStore = createRootStore();
  const member = server.member(edition);
  clearHttpHeaders();
  if (user === 'demo') {
    setProps(userInfoOf(server.world, member), rootStore);
    setHttpHeaders(language, member.token);
  }
  rootStore.userInfoStore.setLocaleInfo(localeOf(language));
  return { rootStore, server, member, phone: phoneControls };
}
