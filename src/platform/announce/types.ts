/** Has a screen reader speak a text, after what it is saying now. */
export type Announce = (text: string) => void;
