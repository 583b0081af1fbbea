type Id = number | string | null | undefined;

/** The server sends an id as a number in one answer, and as its digits in another. */
export const isSameId = (first: Id, second: Id) => String(first) === String(second);
