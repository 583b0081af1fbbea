import automobile from 'fluentui-emoji/icons/flat/automobile.svg';
import fire from 'fluentui-emoji/icons/flat/fire.svg';
import fuelPump from 'fluentui-emoji/icons/flat/fuel-pump.svg';
import leaf from 'fluentui-emoji/icons/flat/leaf-fluttering-in-wind.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { formatSteps } from '@/core/format/numbers';
import { lengthUnits, volumeUnits } from '@/core/format/units';
import type { LocaleInfo } from '@/core/i18n/languages';
import { t } from '@/core/i18n/t';
import type { Counters } from './contract';

const KM_PER_MILE = 1.6;
const GALLONS_PER_LITRE = 0.264;

/** A cell of the infographic. One without a picture shows the client's coin. */
export interface Metric {
  number: string;
  label: string;
  image?: number;
}

function getDistanceWalked(lengthUnit: string | undefined, km: number | undefined) {
  if (lengthUnit !== lengthUnits.MI) return { number: formatSteps(km ?? 0), label: t('statistics:metrics.label2') };
  return { number: formatSteps(km && Math.round(km / KM_PER_MILE)), label: t('statistics:metrics.label2.miles') };
}

function getFuelSaved(volumeUnit: string | undefined, fuel: number | undefined) {
  if (volumeUnit !== volumeUnits.GALLON)
    return { number: formatSteps(fuel ?? 0), label: t('statistics:metrics.label6') };
  const number = fuel ? formatSteps(Math.round(fuel * GALLONS_PER_LITRE)) : '';
  return { number, label: t('statistics:metrics.label6.gallons') };
}

/** The six cells: coins, distance and calories, then time, pollution and fuel. */
export function getMetrics(
  counters: Counters | undefined,
  segmentId: number | null,
  units: Pick<LocaleInfo, 'lengthUnit' | 'volumeUnit'> = {},
): Metric[] {
  const { coins, km, calories, time, pollution, fuel } = counters ?? {};
  return [
    { number: formatSteps(coins), label: t('statistics:metrics.label1', null, segmentId) },
    { ...getDistanceWalked(units.lengthUnit, km), image: runningShoe },
    { number: formatSteps(calories), label: t('statistics:metrics.label3'), image: fire },
    { number: formatSteps(time), label: t('statistics:metrics.label4'), image: automobile },
    { number: formatSteps(pollution), label: t('statistics:metrics.label5'), image: leaf },
    { ...getFuelSaved(units.volumeUnit, fuel), image: fuelPump },
  ];
}
