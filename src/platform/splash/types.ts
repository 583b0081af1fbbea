/** Uncovers the app. Until then the phone shows the picture that it launched with. */
export type HideSplash = () => void;
