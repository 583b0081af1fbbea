import { formatSteps, trimDecimal } from '@/core/format/numbers';

const NO_FIGURE = '--';

/** A figure without its sign, cut and never rounded. */
export const formatFigure = (number: number | undefined) =>
  number ? formatSteps(trimDecimal(Math.abs(number))) : NO_FIGURE;

export const formatSignedPercent = (number: number | undefined) =>
  number ? `${number > 0 ? '+' : '-'}${formatFigure(number)}%` : NO_FIGURE;
