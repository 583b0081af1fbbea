/**
 * An unseen end for a text that may be nothing but a link. VoiceOver would press such a text's corner and TalkBack its
 * middle, and beside the link's letters that opens nothing. A link that is a part of its text is pressed where it stands.
 */
export const LINK_END = '\u200C';
