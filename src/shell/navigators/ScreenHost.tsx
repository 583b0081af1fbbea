import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { getLanguage } from '@/core/i18n/locale';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { canGoBack } from '@/navigation/actions';
import { isTab } from '@/navigation/tabs';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Boundary } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { ScreenHeader } from '@/ui/topBar/ScreenHeader';
import { recoverHome } from '../root/recoverHome';
import { findLoadedScreen, loadAndKeepScreen } from './loadedScreens';

const NO_PARAMS = {};

/** Draws the screen of the enclosing route, loading its code on first use. */
export const ScreenHost = observer(function ScreenHost() {
  const { name, params = NO_PARAMS } = useRoute();
  const [{ Loaded, isFailed }, setState] = useState({ Loaded: findLoadedScreen(name), isFailed: false });

  const [isMembers] = useState(() => getRootStore().userInfoStore.isUserLoggedIn);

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
  // A new language starts a member's screen afresh, so that what it has from the server follows too. The forms before
  // the login keep what was typed.
  return Loaded ? (
    <Boundary
      key={isMembers ? getLanguage() : undefined}
      tag="drawScreen"
      subject={params}
      onFailed={recoverHome}
      renderFailed={(retry) => <BrokenScreen hasBack={!isTab(name) && canGoBack()} onRetry={retry} />}
    >
      <Loaded params={params} />
    </Boundary>
  ) : null;
});

function BrokenScreen({ hasBack, onRetry }: { hasBack: boolean; onRetry: () => void }) {
  return (
    <ScreenRoot>
      {hasBack && <ScreenHeader isShowBackButton hideShadow />}
      <FailedState onRetry={onRetry} />
    </ScreenRoot>
  );
}
