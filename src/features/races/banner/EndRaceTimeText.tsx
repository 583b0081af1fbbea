/*
 * Shows when a race's registration closes as one translated sentence, for the banner or the
 * start-up info, with date, hour and weekday taken from a single zoned moment.
 */
import { DATE_FORMAT_HOUR, DAY_WITHOUT_YEAR_SLASH } from '@/core/format/datePatterns';
import { formatDate, toDateTime } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { RaceStrong } from '../look/texts';

/** When the registration closes, by the clock of the race's own country, or else by the phone's. */
export function EndRaceTimeText({
  registrationEnd,
  isFromStartUp,
}: {
  registrationEnd?: string;
  isFromStartUp?: boolean;
}) {
  const zone = useRootStore().userInfoStore.appStartData?.localeInfo?.timeZone;
  if (!registrationEnd) return null;

  // The zone is applied once, here, so that the three parts agree: 22:30 UTC on 20 June is already
  // 21 June in Jerusalem.
  const end = toDateTime(registrationEnd, zone);
  const parts = {
    date: formatDate(end, DAY_WITHOUT_YEAR_SLASH),
    hour: formatDate(end, DATE_FORMAT_HOUR),
    day: formatDate(end, 'dddd'),
  };
  return (
    <RaceStrong fontSize={isFromStartUp ? 15 : 13}>
      {t(`Halvren:Race:${isFromStartUp ? 'startupInfo' : 'banner'}.registrationEndText`, parts)}
    </RaceStrong>
  );
}
