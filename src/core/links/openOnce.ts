const REPEATED_MS = 1000;

/**
 * For what opens another app or a sheet of the phone's: until that appears, the second of two quick taps still reaches the
 * button. It must not open a second page, and gets the result of the first.
 */
export function openOnce<Subject, Result>(open: (subject: Subject) => Promise<Result>) {
  let last: { key: string; time: number; result: Promise<Result> } | undefined;
  return (subject: Subject): Promise<Result> => {
    const key = JSON.stringify(subject);
    const isRepeated = last?.key === key && Math.abs(Date.now() - last.time) < REPEATED_MS;
    if (!last || !isRepeated) last = { key, time: Date.now(), result: open(subject) };
    return last.result;
  };
}
