/** Declares a field whose type is wider than that of its first value. */
export const initially = <Value>(value: Value): Value => value;
