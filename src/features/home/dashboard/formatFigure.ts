import { formatWithCommas, trimDecimal } from '@/core/format/numbers';
import { NO_FIGURE } from '../deposit/formatAvailableSteps';
import type { StoreHome } from '../store/StoreHome';

/** A figure that the home's answer leaves out is 0; without any answer it is not known. */
export const formatFigure = ({ load }: StoreHome, figure: number | undefined) =>
  figure === undefined && load.status === 'failed' ? NO_FIGURE : formatWithCommas(trimDecimal(figure ?? 0));
