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

type MetricName = 'label1' | 'label2' | 'label2.miles' | 'label3' | 'label4' | 'label5' | 'label6' | 'label6.gallons';

const metric = (name: MetricName, number: string, segmentId?: number | null): Metric => ({
  number,
  label: t(`statistics:metrics.${name}`, { count: number }, segmentId),
});

function getDistanceWalked(lengthUnit: string | undefined, km: number | undefined) {
  if (lengthUnit !== lengthUnits.MI) return metric('label2', formatSteps(km ?? 0));
  return metric('label2.miles', formatSteps(km && Math.round(km / KM_PER_MILE)));
}

function getFuelSaved(volumeUnit: string | undefined, fuel: number | undefined) {
  if (volumeUnit !== volumeUnits.GALLON) return metric('label6', formatSteps(fuel ?? 0));
  return metric('label6.gallons', fuel ? formatSteps(Math.round(fuel * GALLONS_PER_LITRE)) : '');
}

/** The six cells: coins, distance and calories, then time, pollution and fuel. */
export function getMetrics(
  counters: Counters | undefined,
  segmentId: number | null,
  units: Pick<LocaleInfo, 'lengthUnit' | 'volumeUnit'> = {},
): Metric[] {
  const { coins, km, calories, time, pollution, fuel } = counters ?? {};
  return [
    metric('label1', formatSteps(coins), segmentId),
    { ...getDistanceWalked(units.lengthUnit, km), image: runningShoe },
    { ...metric('label3', formatSteps(calories)), image: fire },
    { ...metric('label4', formatSteps(time)), image: automobile },
    { ...metric('label5', formatSteps(pollution)), image: leaf },
    { ...getFuelSaved(units.volumeUnit, fuel), image: fuelPump },
  ];
}
