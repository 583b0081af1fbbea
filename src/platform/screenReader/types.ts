export interface ScreenReader {
  /** In a browser it goes where the keyboard's focus goes. A phone's finds its own way, and such a stop hides what lies inside. */
  readonly followsKeyboard: boolean;
  /** Whether one is on, as far as it can be known: a browser does not tell. */
  useIsOn(): boolean;
}
