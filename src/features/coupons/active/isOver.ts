/** Whether a coupon's end has passed. One without an end never does. */
export const isOver = (endAt: string | null | undefined, now: number) => Boolean(endAt && Date.parse(endAt) <= now);
