/*
 * Keeps both pickers mounted next to each other and connects them to the store, where each one's
 * options, value and visibility live.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { choices, type ColorAndSizeStore } from './colorAndSize';
import { ModalSelectOption } from './ModalSelectOption';

interface Props {
  store: ColorAndSizeStore;
  /** The place to clear the screen's error. */
  onChosen: () => void;
}

type Choice = (typeof choices)[number];

/**
 * Without a `value` the current one is written back, so closing the picker keeps the earlier
 * choice.
 */
function close(store: ColorAndSizeStore, choice: Choice, value = store[choice.selected]) {
  store[choice.selected] = value;
  store[choice.isVisible] = false;
}

/** The colour picker and the size picker of a store. */
export const ColorAndSizeModals = observer(function ColorAndSizeModals({ store, onChosen }: Props) {
  return choices.map((choice) => (
    <ModalSelectOption
      key={choice.kind}
      isVisible={store[choice.isVisible]}
      title={t(choice.title)}
      options={store[choice.options]}
      value={store[choice.selected]}
      onPressOk={(value) => {
        // The store is updated first, so `onChosen` already sees the new choice.
        close(store, choice, value);
        onChosen();
      }}
      onPressClose={() => close(store, choice)}
    />
  ));
});
