/*
 * Lets the user attach pictures and files to the next message and take them off again. The buttons
 * add to the channel store and the strip of previews draws what the store holds, so the two never
 * speak to each other directly. Both need the channel store's provider above them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import { AttachmentFace, nameOfAttachment } from './Attachments';
import { useChannelStore } from './StoreChannel';

/** The two ways to add something to the next message. */
export function UploadButtons() {
  // Needs no observer, as it takes just actions from the store and no changing values. A file goes
  // straight to the store's picker, while a photo first opens a sheet whose visibility is kept
  // here.
  const { addPicture, addFile } = useChannelStore();
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <PlatformTouchable
        aria-label={t('chat:addPhoto')}
        onPress={() => setIsChoosing(true)}
        style={styles.button}
        testID="chatAddPhoto"
      >
        <Icon name="image-outline" color={theme.textMuted} />
      </PlatformTouchable>
      <PlatformTouchable
        aria-label={t('chat:addFile')}
        onPress={addFile.run}
        style={styles.button}
        testID="chatAddFile"
      >
        <Icon name="attach" color={theme.textMuted} />
      </PlatformTouchable>
      <PhotoChooserSheet isWhole isVisible={isChoosing} onClose={() => setIsChoosing(false)} onPicked={addPicture} />
    </>
  );
}

/** What will go with the next message. A press takes one off again. */
export const Uploads = observer(function Uploads() {
  // Previews are dimmed and can't be pressed during a send, which treats a removed upload as a
  // message no longer wanted. The uri can serve as the key because the store holds each one once.
  const { uploads, removeUpload, send } = useChannelStore();
  // Without this the strip's padding would leave a gap above the input.
  if (uploads.length === 0) return null;
  return (
    <View style={styles.uploads}>
      {uploads.map((upload) => (
        <PlatformTouchable
          key={upload.uri}
          aria-label={t('chat:removeUpload', { name: nameOfAttachment(upload) })}
          disabled={send.isRunning}
          onPress={() => removeUpload(upload)}
          style={send.isRunning && styles.sending}
          testID="chatUpload"
        >
          <AttachmentFace attachment={upload} size={56} />
          <View style={styles.cross}>
            <Icon name="close" size={14} color={theme.surface} />
          </View>
        </PlatformTouchable>
      ))}
    </View>
  );
});

/**
 * The cross sticks out of its preview by 6, which the gap of 12 between previews leaves room for.
 */
const styles = StyleSheet.create({
  button: { paddingHorizontal: 6, paddingVertical: 10 },
  uploads: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16, paddingTop: 14 },
  sending: { opacity: 0.5 },
  cross: { position: 'absolute', top: -6, end: -6, padding: 3, borderRadius: 10, backgroundColor: theme.text },
});
