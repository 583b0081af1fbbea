import type { NativeDataPoint } from './types';

/** Joins the spans that overlap, so that a night recorded by two apps counts once. The first one's source is kept. */
export function mergeOverlaps(spans: NativeDataPoint[]): NativeDataPoint[] {
  const merged: NativeDataPoint[] = [];
  for (const span of [...spans].sort((a, b) => a.start - b.start)) {
    const last = merged.at(-1);
    if (last && span.start < last.end) last.end = Math.max(last.end, span.end);
    else merged.push({ ...span });
  }
  return merged;
}
