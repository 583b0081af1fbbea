/*
 * Draws the top of the Corvena drawer: a bar with the close arrow and the greeting, then the
 * avatar as a button to the personal details, then a coloured line. The main colour fills the bar
 * and also decides the colour of the text and arrow on it. Whether the user has a picture decides
 * both the caption under the avatar and how the button gets its accessible name.
 */
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { UserAvatar } from '@/ui/cards/UserAvatar';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { LineWithColor } from '../dividers';
import { look } from '../look';
import { CloseArrow } from './CloseArrow';

/**
 * Also sets the overlap: the bar's bottom padding and the button's negative margin are both worked
 * out from it, so a change here keeps the picture centred on the edge.
 */
const AVATAR_SIZE = 68;

/** A greeting on the organisation's colour, with the user's picture on its lower edge. */
export const CorvenaOrgHeader = observer(function CorvenaOrgHeader() {
  const { name, userImageUrl } = useRootStore().userInfoStore;
  const backgroundColor = useMainColor();
  // The main colour is not fixed, so the text colour is derived from it instead of being written
  // down.
  const color = readableOn(backgroundColor);
  // The button follows the bar in the tree, so the picture is painted over it. Without a picture
  // the label is left undefined, which lets the caption inside serve as the name; a label would
  // hide that text from screen readers.
  return (
    <>
      <View style={[styles.bar, { backgroundColor }]}>
        <CloseArrow name="arrow-back" isMirrored color={color} />
        <TitleBig color={color} numberOfLines={1} style={styles.greeting}>
          {`${t('DrawerNavigatorCorvenaOrg:header.greeting')} ${name}`}
        </TitleBig>
        <View style={styles.hand}>
          <CommonImage source={wavingHand} width={22} height={22} />
        </View>
      </View>
      <PlatformTouchable
        testID="drawer-avatar"
        aria-label={userImageUrl ? t('DrawerNavigatorCorvenaOrg:personalDetails') : undefined}
        onPress={() => navigate(routes.PERSONAL_DETAILS_CORVENA_ORG)}
        style={styles.avatarButton}
      >
        <UserAvatar size={AVATAR_SIZE} style={styles.avatar} />
        {!userImageUrl && (
          <TextSmall fontSize={10} style={styles.caption}>
            {t('DrawerNavigatorCorvenaOrg:header.avatar.addAnImage')}
          </TextSmall>
        )}
      </PlatformTouchable>
      <LineWithColor />
    </>
  );
});

/**
 * With a picture of 68, the bar keeps 34 + 6 = 40 free below the greeting and the button moves up
 * by 34, which leaves a gap of 6 between the greeting's row and the picture.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: look.inset,
    paddingTop: 8,
    paddingBottom: AVATAR_SIZE / 2 + 6,
  },
  // The hand is yellow, like the edition's own colour.
  hand: { padding: 5, marginStart: 2, borderRadius: 16, backgroundColor: theme.surface },
  greeting: { flexShrink: 1 },
  avatarButton: { alignSelf: 'flex-start', alignItems: 'center', marginStart: look.inset, marginTop: -AVATAR_SIZE / 2 },
  avatar: { borderWidth: 3, borderColor: theme.surface },
  caption: {
    marginTop: -12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    color: theme.text,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
