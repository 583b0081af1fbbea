import { observer } from 'mobx-react-lite';
import { type ComponentType, use, useDeferredValue, useEffect, useRef, useState } from 'react';
import { onDayEnd } from '@/core/state/dayEnd';
import { namesOf } from '@/core/state/fields';
import { isPhoneAsking } from '@/features/onboarding/askForNotifications';
import { useOnChange, useOnFocus, useWhenOutdated } from '@/navigation/focus';
import { openPopups } from '@/navigation/openPopups';
import { PopupBoundary } from '@/ui/overlay/PopupBoundary';
import { IsBehindMenu, IsCovered, ShownAnywhere, useIsScreenInView } from '@/ui/overlay/screenInView';
import type { PopupFlag } from '../store/fields/popups';
import type { MountedHome } from '../store/StoreHome';
import { useStoreHome } from '../store/useStoreHome';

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

/** Long enough for what was pressed in one to open its screen. */
const PAUSE_BETWEEN_POPUPS_MS = 400;

/** A home is always there, and never says what is no longer so. */
function useStayingTrue(load: MountedHome['load'], refresh: () => unknown): void {
  const { endDay, rootStore } = useStoreHome();
  const { changes } = rootStore;
  const isCatchingUp = useRef(false);
  const isDueAgain = useRef(false);
  async function catchUp() {
    // What it sends itself may get no answer either.
    if (isCatchingUp.current) return;
    isCatchingUp.current = true;
    try {
      do {
        isDueAgain.current = false;
        await refresh();
      } while (isDueAgain.current);
    } finally {
      isCatchingUp.current = false;
    }
  }
  // A deposit or a purchase without an answer may have gone through, and the old coins and steps would go on showing.
  useOnChange(() => changes.isOneUnanswered && catchUp());
  useOnFocus(() => (changes.isOneUnanswered || load.isOutdated()) && catchUp());
  useWhenOutdated(() => {
    // What is under way was sent before, and may wait in vain for its answer.
    isDueAgain.current = true;
    return catchUp();
  });
  useEffect(() => onDayEnd(endDay), [endDay]);
}

/** Of several popups that are open the first shows, and the others follow one by one. None covers a menu that is open. */
function useTurn(open: PopupFlag[]): PopupFlag | undefined {
  const [shown, setShown] = useState<PopupFlag>();
  // A row of the side menu closes it and may open a popup, such as the log-out's, which is entered only after this drawing.
  const isBehindMenu = useDeferredValue(use(IsBehindMenu));
  const isFree = openPopups.size === 0 && !isBehindMenu;
  const next = shown && open.includes(shown) ? shown : isFree ? open[0] : undefined;
  if (next !== shown) setShown(next);
  return next;
}

/** Once the popups have closed, and have led nowhere else, those that they held back get their turn. */
function useGreetingInTurn(isFree: boolean): void {
  const storeHome = useStoreHome();
  const isDue = useIsScreenInView() && isFree && !isPhoneAsking();
  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => storeHome.goOnGreeting?.(), PAUSE_BETWEEN_POPUPS_MS);
    return () => clearTimeout(timer);
  }, [isDue, storeHome]);
}

/** Draws a home's open popups. Every home has one: it also tells the store that the home is mounted. */
export const HomePopups = observer(function HomePopups({
  popups,
  isOnHold,
  load,
  reload,
  onResume,
  catchUp = onResume,
}: {
  popups: PopupTable;
  /** Those that open meanwhile are drawn afterwards. They hold back others all the same, or several would come at once. */
  isOnHold?: boolean;
  /** Loads again what is no longer true, while the user is there. */
  catchUp?: () => unknown;
} & Omit<MountedHome, 'popups'>) {
  const storeHome = useStoreHome();
  useEffect(
    () => storeHome.mount({ popups: namesOf(popups), load, reload, onResume }),
    [storeHome, popups, load, reload, onResume],
  );
  useStayingTrue(load, catchUp);
  const open = namesOf(popups).filter((flag) => storeHome[flag]);
  // Only the home that announces a win shows its coins, and a popup would cover them.
  const isPayingPrize =
    !!popups.isCompetitionWinnerPopupVisible && storeHome.rootStore.homeCorvenaOrgStore.win.isBeingPaid;
  useGreetingInTurn(open.length === 0 && !storeHome.load.isFetching && !isPayingPrize);
  const ownTurn = useTurn(isPhoneAsking() ? [] : open.filter((flag) => !SHOWN_ANYWHERE.has(flag)));
  if (isOnHold) return null;

  const shownAnywhere = open.find((flag) => SHOWN_ANYWHERE.has(flag));
  return open.map((flag) => {
    const Popup = popups[flag];
    if (!Popup || (flag !== ownTurn && !SHOWN_ANYWHERE.has(flag))) return null;
    const close = () => storeHome.hidePopup(flag);
    return (
      <ShownAnywhere key={flag} value={SHOWN_ANYWHERE.has(flag)}>
        <PopupBoundary onFailed={close}>
          <IsCovered value={shownAnywhere !== undefined && flag !== shownAnywhere}>
            <Popup onClose={close} />
          </IsCovered>
        </PopupBoundary>
      </ShownAnywhere>
    );
  });
});
