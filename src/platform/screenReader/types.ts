export interface ScreenReader {
  /** In a browser it goes where the keyboard's focus goes. A phone's finds its own way, and such a stop hides what lies inside. */
  readonly followsKeyboard: boolean;
  /** The role of a tab: VoiceOver does not know it, and would not say that a tab can be pressed. */
  readonly tabRole: 'tab' | 'button';
  /** Whether one is on, as far as it can be known: a browser does not tell. */
  useIsOn(): boolean;
}
