let answeredAt: number | undefined;

/** Takes the `Date` of an answer. */
export function noteServerTime(date: unknown): void {
  const time = Date.parse(String(date));
  if (!Number.isNaN(time)) answeredAt = time;
}

/**
 * When the server last answered, by its own clock, in whole seconds: what is sent now reaches it later than that. Compare
 * it with the server's times, for the phone's clock may be wrong.
 */
export const getServerTime = () => answeredAt ?? Date.now();
