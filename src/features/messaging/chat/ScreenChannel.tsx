import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { MessageInput } from './MessageInput';
import { MessageList } from './MessageList';
import { ChannelStoreProvider } from './StoreChannel';

export function ScreenChannel({ params }: ScreenProps<'CHANNEL'>) {
  const { name = '', image } = params.channel;
  const { top } = useSafeAreaInsets();
  return (
    <ChannelStoreProvider {...params}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.screen}>
        <CrossPlatformStatusBar />
        <CorvenaOrgCommonTopBar
          isBack
          BodyText={t('corvenaOrg:competitonChat:channel:topBar:title', { name })}
          image={<ImageWithCache uri={image} style={styles.picture} />}
        />
        <MessageList />
        <MessageInput />
      </KeyboardAvoidingView>
    </ChannelStoreProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.surface },
  picture: { width: 30, height: 29, borderRadius: 15 },
});
