import { StyleSheet } from 'react-native';
import { toDateTime } from '@/core/format/dates';
import { twoDigits } from '@/core/format/numbers';
import { getFromNow } from '@/core/format/relativeTime';
import { t } from '@/core/i18n/t';
import { HOUR_MS, MINUTE_MS } from '@/core/time';
import { byEdition } from '@/editions/byEdition';
import { TextRegular } from '@/ui/text/texts';

/** How long an auction still runs, or how long ago it ended; nothing without its end. */
export function getAuctionTimeLeftText(endAt: string | undefined): string {
  const millisecondsLeft = toDateTime(endAt).toMillis() - Date.now();
  if (Number.isNaN(millisecondsLeft)) return '';
  if (millisecondsLeft < 0) return t('couponTypes:auctionTimeLeft.isEnd', { time: getFromNow(endAt) });

  const hours = Math.floor(millisecondsLeft / HOUR_MS);
  const minutes = Math.floor(millisecondsLeft / MINUTE_MS) % 60;
  if (hours === 0) return t('couponTypes:auctionTimeLeft.minutesLeft', { minuets: minutes });
  return t('couponTypes:auctionTimeLeft.hoursLeft', { houres: `${hours}:${twoDigits(minutes)}` });
}

/** An auction's time left as of this drawing; it does not tick. */
export function AuctionTimeLeft({ auction, textColor }: { auction?: { endAt?: string }; textColor: string }) {
  const text = getAuctionTimeLeftText(auction?.endAt);
  if (!text) return null;
  return (
    <TextRegular isCentered color={textColor} style={styles.text}>
      {text}
    </TextRegular>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: byEdition({ default: 13, CORVENA_ORG: 14 }) },
});
