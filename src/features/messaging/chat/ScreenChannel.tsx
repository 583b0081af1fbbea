/*
 * Shows one chat channel, with its name and picture in the top bar. The route's params go whole
 * into the channel store's provider; the list and the input take no props and meet in that store,
 * so both must stay inside it.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { MessageInput } from './MessageInput';
import { MessageList } from './MessageList';
import { ChannelStoreProvider } from './StoreChannel';

export function ScreenChannel({ params }: ScreenProps<'CHANNEL'>) {
  // The params carry the channel record itself, not an id to look it up by. A channel without a
  // name gives the title an empty one to fill in.
  const { name = '', image } = params.channel;
  return (
    <ChannelStoreProvider {...params}>
      <AboveKeyboard style={styles.screen}>
        <CrossPlatformStatusBar />
        <CorvenaOrgCommonTopBar
          isBack
          BodyText={t('corvenaOrg:competitonChat:channel:topBar:title', { name })}
          image={<ImageWithCache uri={image} style={styles.picture} />}
        />
        <MessageList />
        <MessageInput />
      </AboveKeyboard>
    </ChannelStoreProvider>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.surface },
  picture: { width: 30, height: 29, borderRadius: 15 },
});
