/** How many entries the scrolled lists hold, the floor's included. */
export const LIST_LENGTH = 2000;
