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
