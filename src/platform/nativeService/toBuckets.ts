interface Span {
  start: number;
  end: number;
  value: number;
}

/** Sums samples into buckets that start at `from`. A sample that crosses buckets is shared among them by time. */
export function sumIntoBuckets(samples: Span[], from: number, to: number, bucketMs: number): Span[] {
  const totals = new Map<number, number>();
  for (const { start, end, value } of samples) {
    // Rounding the running total, not each share, keeps the sum exact.
    const countedBy = (time: number) => Math.round((value * (time - start)) / (end - start));
    const last = Math.min(end, to);
    for (let time = Math.max(start, from); time < last;) {
      const bucketStart = time - ((time - from) % bucketMs);
      const next = Math.min(bucketStart + bucketMs, last);
      totals.set(bucketStart, (totals.get(bucketStart) ?? 0) + countedBy(next) - countedBy(time));
      time = next;
    }
  }
  return [...totals]
    .sort(([a], [b]) => a - b)
    .map(([start, value]) => ({ start, end: Math.min(start + bucketMs, to), value }));
}

const sumOf = (buckets: Span[]) => buckets.reduce((total, { value }) => total + value, 0);

/** Several sources count the same steps, so they are never added: each of the phone's days takes the fullest one. */
export function takeBusiestPerDay<Bucket extends Span>(sources: Bucket[][]): Bucket[] {
  const fullest = new Map<string, Bucket[]>();
  for (const source of sources) {
    const days = new Map<string, Bucket[]>();
    for (const bucket of source) {
      const day = new Date(bucket.start).toDateString();
      days.set(day, [...(days.get(day) ?? []), bucket]);
    }
    for (const [day, buckets] of days) {
      if (sumOf(buckets) > sumOf(fullest.get(day) ?? [])) fullest.set(day, buckets);
    }
  }
  return [...fullest.values()].flat().sort((a, b) => a.start - b.start);
}
