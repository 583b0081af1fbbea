/** How full a goal's bar is drawn: in steps of 5, so that the least progress shows, and exactly near the end. */
export function getBarPercentage(done: number | undefined, goal: number | undefined): number {
  if (!goal) return 0;
  const raw = Math.min(((Number(done) || 0) * 100) / goal, 100);
  return raw > 95 ? Math.round(raw) : Math.ceil(raw / 5) * 5;
}
