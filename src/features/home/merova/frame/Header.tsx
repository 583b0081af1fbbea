/*
 * Shows the bar with the user's avatar, a greeting by name and the coins. It observes the user's
 * store, so a changed name appears without a reload, and pressing the avatar opens the
 * CHANGE_EMAIL route.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { UserAvatar } from '@/ui/cards/UserAvatar';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { Icon } from '@/ui/Icon';
import { TitleMedMerova } from '@/ui/text/texts';
import { shortenName } from './shortenName';

/** The user's picture, a greeting and the coins. */
export const Header = observer(function Header() {
  const { name } = useRootStore().userInfoStore;
  // A missing name becomes an empty string, which shortenName returns as it is. A longer one is
  // shortened first: "Dana Goldberg" has 13 characters, one too many, and is greeted as "Dana".
  // The single line is a second limit, for narrow screens and large fonts.
  return (
    <View style={styles.row}>
      <PlatformTouchable
        aria-label={t('HomeMerova:header.avatar')}
        testID="merovaHomeAvatar"
        onPress={() => navigate(routes.CHANGE_EMAIL)}
      >
        <UserAvatar size={48} />
        <View style={styles.camera}>
          <Icon name="camera" size={11} color={theme.onAccent} />
        </View>
      </PlatformTouchable>
      <TitleMedMerova testID="merovaHomeWelcomeTxt" numberOfLines={1} textAlign="start" style={styles.greeting}>
        {t('HomeMerova:header.text', { name: shortenName(name ?? '') })}
      </TitleMedMerova>
      <TopBarCoins look="tab" />
    </View>
  );
});

/**
 * The zIndex keeps the bar's shadow above siblings that are rendered after it. The camera badge
 * hangs slightly over the avatar's corner, and its border in the bar's colour sets it apart from
 * the picture. The greeting takes all the free width, which pushes the coins to the end.
 */
const styles = StyleSheet.create({
  row: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 70,
    paddingStart: 16,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  camera: {
    position: 'absolute',
    bottom: -2,
    end: -4,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    borderWidth: 2,
    borderColor: theme.surface,
    backgroundColor: theme.accent,
  },
  greeting: { flex: 1, marginStart: 14 },
});
