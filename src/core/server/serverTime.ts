let answeredAt: number | undefined;
/** The same moment by the phone's clock. */
let notedAt = 0;

/** Takes the `Date` of an answer. */
export function noteServerTime(date: unknown): void {
  const time = Date.parse(String(date));
  if (Number.isNaN(time)) return;
  answeredAt = time;
  notedAt = Date.now();
}

/**
 * When the server last answered, by its own clock, in whole seconds: what is sent now reaches it later than that. Compare
 * it with the server's times, for the phone's clock may be wrong.
 */
export const getServerTime = () => answeredAt ?? Date.now();

/** About what the server's clock shows by now. It is wrong once the phone's clock has been set since the last answer. */
export const guessServerTime = () => (answeredAt === undefined ? Date.now() : answeredAt + Date.now() - notedAt);
