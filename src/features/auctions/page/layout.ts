/** The space at both sides of the page's text. */
export const PADDING = 25;
