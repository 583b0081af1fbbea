/*
 * Draws the top of the Merova drawer, with the avatar beside two lines of text: a greeting for the
 * time of day and a line with the user's name. The name comes from the user store, and the
 * greeting from the phone's clock, read anew on a redraw or a change of the app's state.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { observer } from 'mobx-react-lite';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { appState } from '@/platform/appState';
import { UserAvatar } from '@/ui/cards/UserAvatar';
import { Gradient } from '@/ui/layout/Gradient';
import { TitleBigMerova, TitleMedMerova } from '@/ui/text/texts';
import { look } from '../look';
import { getGreetingKey } from './greeting';

/** The user's picture, and a greeting that suits the hour. */
export const MerovaHeader = observer(function MerovaHeader() {
  const { name } = useRootStore().userInfoStore;
  // The drawer stays mounted for days: each opening, and each return to the app, draws the greeting of its own hour.
  useDrawerStatus();
  // The snapshot is a plain string, so React redraws only if the key differs. Coming back at 11:50
  // to a drawer drawn at 9:00 keeps greeting1; coming back at 12:05 turns it into greeting2.
  const greeting = useSyncExternalStore(appState.subscribe, () => getGreetingKey(new Date().getHours()));
  return (
    <Gradient colorFrom={theme.surface} colorTo={theme.tint} style={styles.header}>
      <UserAvatar size={64} style={styles.avatar} />
      <View style={styles.texts}>
        <TitleMedMerova fontSize={15} textAlign="start" color={theme.accentText}>
          {t(greeting)}
        </TitleMedMerova>
        <TitleBigMerova fontSize={21} textAlign="start" numberOfLines={2}>
          {t('MerovaDrawerNavigator:header.title2', { name })}
        </TitleBigMerova>
      </View>
    </Gradient>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: look.inset,
    paddingTop: 44,
    paddingBottom: 24,
  },
  avatar: { borderWidth: 2, borderColor: theme.accent },
  texts: { flex: 1 },
});
