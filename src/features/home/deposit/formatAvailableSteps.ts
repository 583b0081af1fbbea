import { formatWithCommas } from '@/core/format/numbers';

export const NO_FIGURE = '---';

/** Steps with their commas, or dashes until they are known. */
export const formatAvailableSteps = (steps: number | undefined) =>
  Number.isInteger(steps) ? formatWithCommas(steps) : NO_FIGURE;
