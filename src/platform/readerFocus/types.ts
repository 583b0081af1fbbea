import type { HostInstance } from 'react-native';

/** Where a screen reader reads, and the keyboard types. */
export interface ReaderFocus {
  /** To be told of every press: phones do not say where their reader is. */
  notePress(control: HostInstance | number): void;
  /**
   * Notes the place to return to when the last popup of `owner`, a screen, is closed. One popup that follows another
   * returns to where the first was opened.
   */
  leave(owner: object): void;
  moveInto(popup: HostInstance): void;
  /** Returns to the place that was left, if it is still there. */
  restore(owner: object): void;
}
