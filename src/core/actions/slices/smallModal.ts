/**
 * Translates a message's parameters into prefixed fields, so that `home` and `login` can each keep
 * one small modal flat among their other fields.
 */
interface SmallModalButton {
  text: string | null;
}

export interface SmallModalParams {
  isVisible: boolean;
  button1: SmallModalButton;
  button2: SmallModalButton | null;
  lines: string[];
  title: string;
}

/** The fields in which a slice keeps its small message modal. */
export function toSmallModalState({ isVisible, button1, button2, lines, title }: SmallModalParams) {
  return {
    smallModalIsVisible: isVisible,
    smallModalButton1: button1,
    smallModalButton2: button2,
    smallModalLines: lines,
    smallModalTitle: title,
  };
}

export type SmallModalState = ReturnType<typeof toSmallModalState>;

/**
 * The starting value for both slices: hidden, with a first button without text and no second one.
 */
export const hiddenSmallModal = toSmallModalState({
  isVisible: false,
  button1: { text: null },
  button2: null,
  lines: [],
  title: '',
});
