import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { useRootStore } from '@/core/rootStore';
import type { RootStore } from '@/shell/RootStore';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import type { PopupProps } from './HomePopups';

export type PopupContent = Omit<SimpleModalProps, 'isVisible'>;

/** An entry of a popup table that is a standard modal. Its buttons and backdrop only close it, unless told otherwise. */
export function simplePopup(
  describe: (rootStore: RootStore, close: () => void) => PopupContent,
): ComponentType<PopupProps> {
  return observer(function SimplePopup({ onClose }: PopupProps) {
    const content = describe(useRootStore(), onClose);
    return <SimpleModal isVisible onOkPress={onClose} onCancelPress={onClose} onBackdropPress={onClose} {...content} />;
  });
}
