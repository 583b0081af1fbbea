import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';

/** Leads a member who was away from the home to their welcome. A notification may have led them elsewhere first. */
export const WelcomeBack = observer(function WelcomeBack() {
  const store = useHomeMerovaStore();
  const { welcomeBack } = store;
  const isHomeInView = useIsFocused();
  useEffect(() => {
    if (!welcomeBack || !isHomeInView) return;
    store.setWelcomeBack(undefined);
    reset(routes.RETURN_AFTER_INACTIVITY, welcomeBack);
  }, [store, welcomeBack, isHomeInView]);
  return null;
});
