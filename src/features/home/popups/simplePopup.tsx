import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { noteAnswer } from '@/navigation/secondTap';
import type { RootStore } from '@/shell/RootStore';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import type { PopupProps } from './HomePopups';

export type PopupContent = Omit<SimpleModalProps, 'isVisible'>;

type Describe = (rootStore: RootStore, close: () => void) => PopupContent;

/** An entry of a popup table that is a standard modal. Its buttons and backdrop only close it, unless told otherwise. */
export function simplePopup(describe: Describe): ComponentType<PopupProps> {
  return observer(function SimplePopup({ onClose }: PopupProps) {
    const content = describe(useRootStore(), onClose);
    const close = () => {
      noteAnswer();
      onClose();
    };
    return <SimpleModal isVisible onOkPress={close} onCancelPress={close} onBackdropPress={close} {...content} />;
  });
}

/**
 * The same for a popup whose button has the server do something. `send` closes it once that is done: after a failure,
 * which is logged under `tag`, it stays for another try.
 */
export function sendingPopup(
  tag: string,
  send: (rootStore: RootStore) => Promise<unknown>,
  describe: Describe,
): ComponentType<PopupProps> {
  return observer(function SendingPopup({ onClose }: PopupProps) {
    const rootStore = useRootStore();
    const sending = useOneAtATime(tag, send);
    return (
      <SimpleModal
        isVisible
        onCancelPress={onClose}
        onBackdropPress={onClose}
        {...describe(rootStore, onClose)}
        onOkPress={() => sending.run(rootStore)}
        isLoading={sending.isRunning}
      />
    );
  });
}
