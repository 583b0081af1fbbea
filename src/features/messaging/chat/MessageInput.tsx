/*
 * Draws the lower part of an open chat: the attachments waiting to go, and under them a row with
 * the add buttons, the text field and the send button. Text, uploads and the right to send live in
 * the channel store, so these components must stand inside its provider. Typing runs through
 * setText back into store.text, and the return key and the button both end in the same send.run.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { t } from '@/core/i18n/t';
import { TEXT_GRAY } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { useMainColor } from '@/ui/useMainColor';
import { useChannelStore } from './StoreChannel';
import { UploadButtons, Uploads } from './Uploads';

/**
 * The return key is not disabled with the button, so its handler asks canSend itself: with two
 * spaces typed and no uploads it does nothing. The submitBehavior "submit" keeps the focus in the
 * field for the next message.
 */
export const MessageInput = observer(function MessageInput() {
  const store = useChannelStore();
  return (
    <View style={styles.composer}>
      <Uploads />
      <View style={styles.bar}>
        <UploadButtons />
        <View style={styles.field}>
          <PendrixTextInput
            placeholder={t('chat:placeholder')}
            aria-label={t('chat:placeholder')}
            value={store.text}
            onChangeText={store.setText}
            onSubmitEditing={() => store.canSend && void store.send.run()}
            returnKeyType="send"
            submitBehavior="submit"
            testID="chatInput"
          />
        </View>
        <SendButton />
      </View>
    </View>
  );
});

/**
 * The arrow's path has its tip at x = 0 and so points left; it is mirrored unless the layout runs
 * from right to left. A running send makes canSend false, which disables the button and grays the
 * arrow.
 */
const SendButton = observer(function SendButton() {
  const { canSend, send } = useChannelStore();
  const color = readableOnWhite(useMainColor(), theme.accentText);
  return (
    <PlatformTouchable
      aria-label={t('chat:send')}
      disabled={!canSend}
      onPress={send.run}
      style={[styles.send, !layoutDirection.isRtl && styles.mirrored]}
      testID="chatSend"
      isFinal
    >
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Path d="M20 0L0 10L20 20V0ZM20 8V12L10 10L20 8Z" fillRule="evenodd" fill={canSend ? color : TEXT_GRAY} />
      </Svg>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, borderColor: theme.border },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 10 },
  field: { flex: 1 },
  send: { padding: 12 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
