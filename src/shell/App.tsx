/*
 * Mounts the app, starts it and shows the screen that fits its phase. App creates the store once
 * for each mount and hands it to runApp in an effect; CurrentPhase observes the store and redraws
 * as the phase changes. The splash stays up until there is something to show in its place, and a
 * module variable carries that fact over to later windows. An error thrown while drawing goes to
 * the boundary, which shows the crash screen instead.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { settings } from '@/platform/settings';
import { hideSplash } from '@/platform/splash';
import { Boundary } from '@/ui/states/Boundary';
import { AppProviders } from './AppProviders';
import { ScreenMaintenanceMode } from './blocked/ScreenMaintenanceMode';
import { AppContainer } from './navigators/AppContainer';
import { AppStore } from './root/AppStore';
import { ScreenCrashed, ScreenStartFailed } from './root/failureScreens';
import { recoverHome } from './root/recoverHome';
import { runApp } from './root/runApp';
import { SafeAreaViewWrapper } from './root/SafeAreaViewWrapper';
import { createRootStore } from './RootStore';
import { hasLaunchPicture, Startup } from './startup/Startup';

if (settings.IS_DEV || settings.IS_MAKE_E2E_TEST_COMPATIBLE) LogBox.ignoreAllLogs();

/**
 * Android's back key closes the window, and the next one opens in the same script. Its launch picture goes with its first
 * frame, so the start-up picture must be there by then.
 */
let isFirstWindow = true;

/** The root component. */
export function App() {
  // The initialiser runs once for each mount, so redrawing keeps the store, while a new window
  // gets a fresh one.
  const [appStore] = useState(() => new AppStore(createRootStore()));
  useEffect(() => runApp(appStore), [appStore]);
  function recover(retry: () => void) {
    // If the first drawing throws, the effect in CurrentPhase never runs, and the splash would
    // cover the crash screen.
    hideSplash();
    recoverHome(retry);
  }

  return (
    <AppProviders>
      <SafeAreaViewWrapper>
        <Boundary tag="ErrorBoundary" onFailed={recover} renderFailed={() => <ScreenCrashed />}>
          <CurrentPhase appStore={appStore} />
        </Boundary>
      </SafeAreaViewWrapper>
    </AppProviders>
  );
}

const CurrentPhase = observer(function CurrentPhase({ appStore }: { appStore: AppStore }) {
  const { phase } = appStore;
  // False only in the first window without a launch picture. A later window starts out uncovered,
  // so its very first frame already holds the start-up picture.
  const [isUncovered, setIsUncovered] = useState(() => !isFirstWindow || hasLaunchPicture());
  // Setting state while drawing makes React redraw at once, before anything is committed. The
  // condition turns false with it, so this cannot loop. Any phase after starting uncovers the
  // window, failure and maintenance included; otherwise their screens would stay behind the
  // splash.
  if (!isUncovered && phase.name !== 'starting') setIsUncovered(true);

  useEffect(() => {
    // Runs after the commit, so the splash goes only once its replacement has been drawn. For
    // example, a first window without a launch picture draws null while starting; on ready it
    // draws the container, hides the splash and clears isFirstWindow.
    if (!isUncovered) return;
    hideSplash();
    isFirstWindow = false;
  }, [isUncovered]);

  switch (phase.name) {
    case 'starting':
      return isUncovered ? <Startup /> : null;
    case 'failed':
      // Retrying starts the same store again, and the phase it then takes replaces this screen.
      return <ScreenStartFailed error={phase.error} onRetry={() => void appStore.start()} />;
    case 'maintenance':
      // The info may be absent, hence the optional access to the address.
      return <ScreenMaintenanceMode texts={phase.info} supportEmail={phase.info?.supportEmail} />;
    case 'ready':
      return <AppContainer />;
  }
});
