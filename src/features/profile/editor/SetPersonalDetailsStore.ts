/*
 * Holds the text and error of the single-field editor between opening and saving. Typing cleans
 * the text, then runs the opener's check on the cleaned result; saving hands the tidied text to
 * the opener's `onChange` and closes the screen.
 */
import { makeAutoObservable } from 'mobx';
import { createStoreContext } from '@/core/state/createStoreContext';
import { clearAllExceptNumbers } from '@/core/validation/clearAllExceptNumbers';
import { tidyText } from '@/core/validation/tidyText';
import { closeScreen } from '@/navigation/closeScreen';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';

type Props = ScreenProps<'SET_PERSONAL_DETAILS'>;

/** One value being edited. It reaches its opener only on save, and only when the opener's check accepts it. */
export class SetPersonalDetailsStore {
  inputValue: string;
  inputError: string | undefined = undefined;

  constructor(readonly params: Props['params']) {
    this.inputValue = String(params.value ?? '');
    // `autoBind` lets components pass `save` and `setInputValue` as bare callbacks.
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  setInputValue(typed: string) {
    const { isNumeric, removeSpecialCharacters, getErrorCode } = this.params;
    // With `isNumeric` the digits-only cleaner wins, even if the opener gave its own; with
    // neither, the text stays as typed.
    const clean = isNumeric ? clearAllExceptNumbers : removeSpecialCharacters;
    this.inputValue = clean ? clean(typed) : typed;
    this.inputError = getErrorCode(this.inputValue);
  }

  save() {
    if (this.inputError) return;
    this.params.onChange(tidyText(this.inputValue));
    closeScreen(routes.SET_PERSONAL_DETAILS);
  }
}

export const [SetPersonalDetailsStoreProvider, useSetPersonalDetailsStore] = createStoreContext(
  (_rootStore, { params }: Props) => new SetPersonalDetailsStore(params),
);
