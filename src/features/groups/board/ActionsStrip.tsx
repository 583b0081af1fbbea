/*
 * Offers up to three actions for the circle that is selected in the groups store. The group's own
 * LEAVE_GROUP and ADD_FRIEND flags decide on its details and the invitation, while a setting of
 * the user decides on the feed. With all users selected there is no selected group, so the feed is
 * the one action that can remain. Presses call the store's bound methods directly.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { Caption } from '@/ui/text/typography';
import { getGroupPictures } from '../groupPictures';
import { useGroupsStore } from './StoreGroups';

/** What the user may do with the selected circle. */
export const ActionsStrip = observer(function ActionsStrip() {
  const store = useGroupsStore();
  // The flag is a negative one: a user for whom it is missing does see the feed.
  const { segmentId, isNotShowAllEvents } = store.rootStore.userInfoStore;
  // A segment's own join picture changes three things together: it replaces the common picture,
  // keeps its own colours, and centres the strip. Without one, the common picture is tinted like
  // the others.
  const { groupJoinUser } = getGroupPictures(segmentId);

  return (
    <View style={[styles.strip, groupJoinUser !== undefined && styles.centred]}>
      {store.selectedGroup?.LEAVE_GROUP && (
        <ActionItem
          image={images.extraDots}
          title={t('Groups:actionsStrip.groupDetails')}
          onPress={store.onPressGroupDetails}
          testID="groupDetails"
        />
      )}
      {store.selectedGroup?.ADD_FRIEND && (
        <ActionItem
          image={groupJoinUser ?? images.groupJoinUser}
          isColoured={groupJoinUser !== undefined}
          title={t('Groups:actionsStrip.joinUser', null, segmentId)}
          onPress={store.onPressInviteFriend}
          testID="groupInvite"
        />
      )}
      {!isNotShowAllEvents && (
        <ActionItem
          image={images.stepsBlack}
          title={t('Groups:actionsStrip.groupFeed')}
          onPress={store.onPressGoToAllEvents}
          testID="groupFeed"
        />
      )}
    </View>
  );
});

interface ActionProps {
  image: number;
  /** Keeps the picture's own colours. */
  isColoured?: boolean;
  title: string;
  onPress: () => unknown;
  testID: string;
}

/**
 * A coloured picture is drawn at 26, not 22, and its margins of -2 above and below take the extra
 * back: 26 - 4 = 22, the height of the tinted ones. The rest of the props, onPress and testID, go
 * to the touchable.
 */
function ActionItem({ image, isColoured, title, ...touchProps }: ActionProps) {
  return (
    <PlatformTouchable {...touchProps} style={styles.action}>
      <CommonImage
        source={image}
        width={isColoured ? 26 : 22}
        height={isColoured ? 26 : 22}
        tintColor={isColoured ? undefined : theme.accentText}
        style={isColoured && styles.coloured}
      />
      <Caption isCentered numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8} color={theme.text}>
        {title}
      </Caption>
    </PlatformTouchable>
  );
}

/**
 * The width of an action is a share of the strip, so one or two actions keep the size they have
 * among three instead of stretching.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingHorizontal: 16 },
  centred: { justifyContent: 'center' },
  action: {
    width: '32%',
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 1,
    borderColor: theme.border,
    borderRadius: theme.radius.field,
  },
  // Its title stands level with the others.
  coloured: { marginVertical: -2 },
});
