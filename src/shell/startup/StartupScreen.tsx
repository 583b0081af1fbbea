import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { debugDuration } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { Load } from '@/core/state/Load';
import { ScreenStartFailed } from '../root/failureScreens';
import { Startup } from './Startup';
import { startupLogic } from './startupLogic';

/** The navigators' first screen: the edition's picture, until the start-up logic has chosen where to go. */
export const StartupScreen = observer(function StartupScreen() {
  const [load] = useState(() => new Load('startupLogic', () => startupLogic(getRootStore())));

  useEffect(() => {
    debugDuration('in startup did mount');
    void load.run();
  }, [load]);

  return load.status === 'failed' ? <ScreenStartFailed error={load.error} onRetry={load.retry} /> : <Startup />;
});
