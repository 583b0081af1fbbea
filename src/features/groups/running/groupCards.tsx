/*
 * Draws the cards of the running groups' list: a half-width one for each group on offer and a
 * full-width one for the user's own. The group itself comes in as a prop, while what belongs to
 * the user, the own group's id and the next training, is read from the list's store, so both cards
 * must be rendered under its provider. A press on either opens the group's screen with the pressed
 * group's id and that of the user's group.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_2, TEXT_WHITE } from '@/editions/colors';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Card } from '@/ui/cards/Card';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Body, Caption, Strong } from '@/ui/text/typography';
import type { RunningGroup } from './contract';
import { useRunningGroupsStore } from './StoreRunningGroups';
import { getNextEventText, getTrainingHours } from './trainingTexts';

export const GroupCard = observer(function GroupCard({ group }: { group: RunningGroup }) {
  const { groupId, groupName, image, location, schedule } = group;
  // Undefined when the user has no group or the first load isn't ready, and it's passed on to the
  // route as such.
  const userMainGroup = useRunningGroupsStore().mainRunningGroupInfo?.groupId;
  return (
    <Card
      onPress={() => navigate(routes.RUNNING_GROUP, { groupId, userMainGroup })}
      style={[styles.card, styles.half]}
      testID={`runningGroup-${groupId}`}
    >
      <ImageWithCache uri={image} isPlaceKept style={styles.picture} />
      <View style={styles.details}>
        <Strong numberOfLines={1}>{groupName}</Strong>
        <Body numberOfLines={1} style={styles.location}>
          {location}
        </Body>
        <Caption style={styles.hours}>{getTrainingHours(schedule).join('\n')}</Caption>
      </View>
    </Card>
  );
});

/** The user's own group, with a ribbon and its next training. */
export const MainGroupCard = observer(function MainGroupCard({ group }: { group: RunningGroup }) {
  const { groupId, groupName, image, location } = group;
  // The empty object keeps the destructuring from throwing while there is no data. Without a date
  // the line about the next training is left out; without minutes it ends at the hour it starts.
  const { userRunningGroupNextEventDate: date, userRunningGroupNextEventDuration: minutes } =
    useRunningGroupsStore().load.data ?? {};
  // `end` changes sides with the layout direction but a rotation doesn't, so the ribbon's angle is
  // turned by hand. Its ends reach past the card and are cut off by the card's hidden overflow.
  return (
    <Card
      onPress={() => navigate(routes.RUNNING_GROUP, { groupId, userMainGroup: groupId })}
      style={styles.card}
      testID="mainRunningGroup"
    >
      <ImageWithCache uri={image} style={styles.mainPicture} />
      <View style={[styles.ribbon, { transform: [{ rotate: isRightToLeft() ? '-45deg' : '45deg' }] }]}>
        <Strong isCentered color={TEXT_WHITE} style={styles.location}>
          {t('RunningGroups:mainGroup.side.ribbon')}
        </Strong>
      </View>
      <View style={styles.details}>
        <Strong numberOfLines={1}>{groupName}</Strong>
        {!!date && <Body>{getNextEventText(date, minutes)}</Body>}
        <Caption>{location}</Caption>
      </View>
    </Card>
  );
});

/**
 * Two cards of 48.4% leave 3.2% of the row, which the list's `space-between` turns into the gap
 * between the columns.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  half: { width: '48.4%' },
  picture: { height: 96 },
  mainPicture: { height: 150 },
  details: { gap: 2, padding: 10 },
  location: { fontSize: 15 },
  hours: { fontSize: 12 },
  ribbon: {
    position: 'absolute',
    top: 28,
    end: -42,
    width: 170,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: HALVREN_DARK_BLUE_2,
  },
});
