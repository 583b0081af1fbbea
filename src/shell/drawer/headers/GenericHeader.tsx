/*
 * Draws the user's card at the top of the generic drawer: avatar, name and email on a gradient.
 * The gradient takes the colours of the user's theme where there are some and the edition's
 * otherwise. One text colour is derived from it and passed down to the button that edits the
 * email, which shows itself only where a feature flag allows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { closeDrawer, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { UserAvatar } from '@/ui/cards/UserAvatar';
import { Icon } from '@/ui/Icon';
import { Gradient } from '@/ui/layout/Gradient';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { look } from '../look';

/**
 * Goes to the screen and closes the drawer over it, so the user does not come back to an open
 * drawer.
 */
function editEmail() {
  navigate(routes.CHANGE_EMAIL);
  closeDrawer();
}

const EditEmailButton = observer(function EditEmailButton({ color }: { color: string }) {
  const { segmentId, segmentFeatures, pendrixSegmentFeatures } = useRootStore().userInfoStore;
  // Either set of flags is enough to show the button. A user with neither set gets nothing, since
  // both reads then give undefined.
  if (!segmentFeatures?.isEditEmailEnabled && !pendrixSegmentFeatures?.isEditEmailEnabled) return null;
  // The HALVREN segment reads an underlined text where the others see a pencil; the label and the
  // press are the same for both.
  return (
    <PlatformTouchable
      testID="drawer-editEmail"
      aria-label={t('changeEmail.accessibility.pencile')}
      onPress={editEmail}
      style={styles.edit}
    >
      {segmentId === HALVREN_SEGMENT_ID ? (
        <TextRegular color={color} style={styles.editText}>
          {t('changeEmail.TouchableText')}
        </TextRegular>
      ) : (
        <Icon name="pencil" size={18} color={color} />
      )}
    </PlatformTouchable>
  );
});

/** The user's card, on the colours of their organisation. */
export const GenericHeader = observer(function GenericHeader() {
  const user = useRootStore().userInfoStore;
  // With || an empty colour falls back to the edition's as well, which ?? would let through. The
  // two ends fall back separately, so a theme may bring just one of them.
  const colorFrom = user.theme?.gradientColorFrom || theme.gradient[0];
  // Judged by the starting colour alone; the end of the gradient has no say in it.
  const color = readableOn(colorFrom);
  return (
    <Gradient colorFrom={colorFrom} colorTo={user.theme?.gradientColorTo || theme.gradient[1]} style={styles.header}>
      <UserAvatar size={64} style={styles.avatar} />
      <TitleBig color={color} numberOfLines={1}>
        {user.name}
      </TitleBig>
      <View style={styles.emailRow}>
        <TextRegular color={color} numberOfLines={1} style={[directionStyles.ltr, styles.email]}>
          {user.email || t('Drawer:personalDetails.noEmail')}
        </TextRegular>
        <EditEmailButton color={color} />
      </View>
    </Gradient>
  );
});

/**
 * The edit button is 44 high for the finger, but its margins of -12 above and below make it count
 * as 20 in the row, so the card does not grow when it appears. The email shrinks first, which
 * keeps the button in view beside a long address.
 */
const styles = StyleSheet.create({
  header: { padding: look.inset, paddingTop: 24 },
  avatar: { marginBottom: 12, borderWidth: 2, borderColor: theme.surface },
  emailRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  email: { flexShrink: 1 },
  edit: {
    minWidth: 44,
    height: 44,
    marginVertical: -12,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  editText: { textDecorationLine: 'underline' },
});
