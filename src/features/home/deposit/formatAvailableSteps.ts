import { formatWithCommas } from '@/core/format/numbers';

/** The available steps with their commas, or dashes until they are known. */
export const formatAvailableSteps = (steps: number | undefined) =>
  Number.isInteger(steps) ? formatWithCommas(steps) : '---';
