import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { getLanguage } from '@/core/i18n/locale';
import { logException } from '@/core/logging/log';
import { FailedState } from '@/ui/states/FailedState';
import { findLoadedScreen, loadAndKeepScreen } from './loadedScreens';

const NO_PARAMS = {};

/** Draws the screen of the enclosing route, loading its code on first use. */
export const ScreenHost = observer(function ScreenHost() {
  const { name, params = NO_PARAMS } = useRoute();
  const [{ Loaded, isFailed }, setState] = useState({ Loaded: findLoadedScreen(name), isFailed: false });

  useEffect(() => {
    if (Loaded || isFailed) return;
    loadAndKeepScreen(name).then(
      (screen) => setState({ Loaded: screen, isFailed: false }),
      (error: unknown) => {
        logException(error, 'loadScreen');
        setState({ Loaded: undefined, isFailed: true });
      },
    );
  }, [name, Loaded, isFailed]);

  if (isFailed) return <FailedState onRetry={() => setState({ Loaded: undefined, isFailed: false })} />;
  // A new language starts the screen afresh, so that what it has from the server follows too.
  return Loaded ? <Loaded key={getLanguage()} params={params} /> : null;
});
