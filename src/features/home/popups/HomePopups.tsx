import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { namesOf } from '@/core/state/fields';
import { useOnFocus } from '@/navigation/focus';
import { PopupBoundary } from '@/ui/overlay/PopupBoundary';
import type { PopupFlag } from '../store/fields/popups';
import type { MountedHome } from '../store/StoreHome';
import { useStoreHome } from '../store/useStoreHome';
import { WhileInView } from './WhileInView';

export interface PopupProps {
  /** Clears the popup's flag. */
  onClose: () => void;
}

/** The popups of one home, each under the flag of the home store that opens it. */
export type PopupTable = Partial<Record<PopupFlag, ComponentType<PopupProps>>>;

/** These concern the whole app, and a resume waits for the last one's answer, so they show on every screen. */
const SHOWN_ANYWHERE = new Set<PopupFlag>([
  'modalMandatoryJsIsVisible',
  'modalForceNativeIsVisible',
  'modalTermsAndConditionsIsVisible',
  'isModalLocationVisible',
]);

/** Draws a home's open popups. Every home has one: it also tells the store that the home is mounted. */
export const HomePopups = observer(function HomePopups({
  popups,
  isOnHold,
  onResume,
}: {
  popups: PopupTable;
  /** Those that open meanwhile are drawn afterwards. They hold back others all the same, or several would come at once. */
  isOnHold?: boolean;
} & Pick<MountedHome, 'onResume'>) {
  const storeHome = useStoreHome();
  useEffect(() => storeHome.mount({ popups: namesOf(popups), onResume }), [storeHome, popups, onResume]);
  useOnFocus(() => {
    // A purchase without an answer may have gone through, and the home would go on showing the coins that it cost.
    if (storeHome.rootStore.changes.isOneUnanswered) void onResume?.();
  });
  if (isOnHold) return null;

  return namesOf(popups).map((flag) => {
    const Popup = popups[flag];
    if (!Popup || !storeHome[flag]) return null;
    const close = () => storeHome.hidePopup(flag);
    const popup = <Popup onClose={close} />;
    return (
      <PopupBoundary key={flag} onFailed={close}>
        {SHOWN_ANYWHERE.has(flag) ? popup : <WhileInView>{popup}</WhileInView>}
      </PopupBoundary>
    );
  });
});
