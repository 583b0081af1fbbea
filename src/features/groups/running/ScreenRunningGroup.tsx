/*
 * Shows a running group's details and, for a user not yet registered, a bar with the price button.
 * The screen creates the store for its group id, Content draws once LoadState hands over the
 * loaded group, and GroupDetails gets that data as plain props. Only PayButton follows the
 * changing state of joining: a press runs the store's join, and the error text or the popup then
 * comes back through the store.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_2, HALVREN_RUNNING_GROUP_LIGHT_PURPLE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { ModalNotEligibleUserHalvren } from '@/features/help/notEligible/ModalNotEligibleUserHalvren';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FieldError } from '@/ui/fields/FieldError';
import { Icon, type IconName } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { Body, Heading } from '@/ui/text/typography';
import type { RunningGroupDetails } from './contract';
import { RunningGroupStoreProvider, useRunningGroupStore } from './RunningGroupStore';
import { TopBarWithChevron } from './TopBarWithChevron';
import { getTrainingHours } from './trainingTexts';

/**
 * The key ties everything below to the group. If the screen is reused with another id, React
 * mounts the provider anew, and no error text or open popup of the former group remains.
 */
export function ScreenRunningGroup({ params: { groupId } }: ScreenProps<'RUNNING_GROUP'>) {
  return (
    <RunningGroupStoreProvider key={groupId} groupId={groupId}>
      <ScreenRoot>
        <TopBarWithChevron title={t('RunningGroup:topBar.title')} color={HALVREN_DARK_BLUE_2} />
        <Content />
      </ScreenRoot>
    </RunningGroupStoreProvider>
  );
}

/**
 * A component of its own because the store hook needs the provider above it, and
 * ScreenRunningGroup is what renders that provider. The pay bar stands outside the ScrollView and
 * so stays in view while the details scroll.
 */
function Content() {
  const { load } = useRunningGroupStore();
  return (
    <LoadState load={load}>
      {(group) => (
        <>
          <ScrollView>
            <ImageWithCache uri={group.groupImage} style={styles.picture} />
            <GroupDetails {...group} />
          </ScrollView>
          {!group.isUserRegisteredToGroup && <PayButton price={group.price} />}
        </>
      )}
    </LoadState>
  );
}

/**
 * A missing date or trainer makes the && expression falsy, and InfoItem then drops the row.
 * Training hours go one to a line, and an empty list joins to an empty text, which is dropped too.
 * The double negation before the description matters: an empty string left bare inside a View is
 * an error in React Native.
 */
function GroupDetails({ groupName, description, nextEventDate, schedule, location, trainerName }: RunningGroupDetails) {
  const next = { day: formatDate(nextEventDate), startTime: formatDate(nextEventDate, DATE_FORMAT_HOUR) };
  return (
    <View style={styles.details}>
      <Heading role="heading">{groupName}</Heading>
      {!!description && <Body style={styles.description}>{description}</Body>}
      <InfoItem icon="calendar-outline" text={nextEventDate && t('RunningGroup:nextEvent', next)} />
      <InfoItem icon="stopwatch-outline" text={getTrainingHours(schedule).join('\n')} />
      <InfoItem icon="location-outline" text={location} />
      <InfoItem icon="person-outline" text={trainerName && t('RunningGroup:iconText.trainer', { trainerName })} />
    </View>
  );
}

/**
 * The check covers the icon as well, so no row appears with an icon and nothing beside it.
 */
function InfoItem({ icon, text }: { icon: IconName; text: string | undefined }) {
  if (!text) return null;
  return (
    <View style={styles.info}>
      <View style={styles.disc}>
        <Icon name={icon} size={20} color={theme.accentText} />
      </View>
      <Body color={HALVREN_DARK_BLUE_2} style={styles.infoText}>
        {text}
      </Body>
    </View>
  );
}

/**
 * Needs observer because it reads isRunning, errorText and the popup flag while drawing; without
 * it the button would not show that the check is running. The price passed to join.run is the one
 * on the button, and it travels on with the navigation.
 */
const PayButton = observer(function PayButton({ price }: { price: number }) {
  const store = useRunningGroupStore();
  const { join, errorText } = store;
  return (
    <View style={styles.pay}>
      <PendrixButton
        text={t('RunningGroup:button.price', { price })}
        backgroundColor={HALVREN_RUNNING_GROUP_LIGHT_PURPLE}
        isLoading={join.isRunning}
        onPress={() => join.run(price)}
        testID="payForGroup"
      />
      <FieldError isCentered text={errorText} />
      <Popups>
        <ModalNotEligibleUserHalvren
          isVisible={store.isModalNotEligibleUserHalvrenVisible}
          onClose={() => store.setIsModalNotEligibleUserHalvrenVisible(false)}
        />
      </Popups>
    </View>
  );
});

/**
 * The disc is 38 across, from an icon of 20 and a padding of 9 on each side. Its radius of 20 is
 * more than half of that, which makes it a full circle.
 */
const styles = StyleSheet.create({
  picture: { height: 200 },
  details: { gap: 10, padding: 20 },
  description: { marginBottom: 8, lineHeight: 23 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { padding: 9, borderRadius: 20, backgroundColor: theme.tint },
  infoText: { flex: 1 },
  pay: { gap: 8, padding: 16, borderTopWidth: 1, borderColor: theme.border },
});
