/*
 * Draws one row of the activity list: a picture chosen by the kind of event, the name and message,
 * and a short time. It depends only on the item's fields, so memo can skip rows whose fields have
 * not changed.
 */
import bullseye from 'fluentui-emoji/icons/flat/bullseye.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import heart from 'fluentui-emoji/icons/flat/heart-with-ribbon.svg';
import bags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate, inUserZone, isToday } from '@/core/format/dates';
import { getCoin } from '@/editions/pictures/coins';
import { theme } from '@/editions/theme';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { TextRegular, TextSmall, TitleSmall } from '@/ui/text/texts';
import { activityEventTypes, type EventsListItem } from './contract';

/**
 * Deposits are missing on purpose, since their picture comes from getCoin when the row is drawn.
 */
const PICTURES: Record<number, PictureSource> = {
  [activityEventTypes.PURCHASE]: bags,
  [activityEventTypes.JOINED]: handshake,
  [activityEventTypes.GOAL]: bullseye,
  [activityEventTypes.DONATION]: heart,
};

export const EventItem = memo(function EventItem({ eventType, name, displayMsg, createdAt }: EventsListItem) {
  // Type 2 finds the shopping bags, type 1 takes the coin, and a number without an entry, such as
  // 9, falls back to footprints, so a new kind of event still gets a picture.
  const picture = eventType === activityEventTypes.DEPOSIT ? getCoin() : (PICTURES[eventType] ?? footprints);
  // Converted first, so that the test for today and the printed text both use the user's zone. An
  // event from today shows its hour, an older one its day and month, without the year.
  const time = inUserZone(createdAt);
  return (
    <View style={styles.row} testID="eventItem">
      <View style={styles.disc}>
        <CommonImage source={picture} width={26} height={26} />
      </View>
      <View style={styles.details}>
        <TitleSmall writtenAs="name" fontSize={16}>
          {name}
        </TitleSmall>
        <TextRegular>{displayMsg}</TextRegular>
      </View>
      <TextSmall>{formatDate(time, isToday(time) ? DATE_FORMAT_HOUR : 'D MMM')}</TextSmall>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    minHeight: 69,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border,
  },
  disc: { padding: 9, borderRadius: 22, backgroundColor: theme.tint },
  details: { flex: 1 },
});
