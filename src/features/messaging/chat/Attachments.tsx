/*
 * Draws chat attachments, either as a bare face or as touchable items in a message that open their
 * address as a web link. Both forms use one naming function, which gives pictures a general word
 * and falls back to another when a file's name is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import type { ChatAttachment } from '@/platform/chat/types';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';

/** What an attachment is called where it cannot be seen. */
export const nameOfAttachment = ({ isImage, name }: ChatAttachment) =>
  isImage ? t('chat:photo') : name || t('chat:file');

/** A picture as a square of `size`, any other file by its name. */
export function AttachmentFace({ attachment, size }: { attachment: ChatAttachment; size: number }) {
  // Only pictures follow the size; cover fills the square and crops whatever does not fit.
  if (attachment.isImage) {
    return (
      <CommonImage
        source={{ uri: attachment.uri }}
        resizeMode="cover"
        width={size}
        height={size}
        style={styles.photo}
      />
    );
  }
  return (
    <View style={styles.file}>
      <Icon name="document-text-outline" color={theme.accentText} />
      <TextRegular numberOfLines={1} color={theme.text} style={styles.name}>
        {nameOfAttachment(attachment)}
      </TextRegular>
    </View>
  );
}

/** The pictures and files of a message. Each opens in the browser. */
export function Attachments({ attachments }: { attachments: ChatAttachment[] }) {
  // The address doubles as the React key, so it has to be unique within a message. An empty array
  // renders nothing.
  return attachments.map((attachment) => (
    <PlatformTouchable
      key={attachment.uri}
      aria-label={nameOfAttachment(attachment)}
      onPress={() => openWebLink(attachment.uri)}
      style={styles.sent}
    >
      <AttachmentFace attachment={attachment} size={200} />
    </PlatformTouchable>
  ));
}

/**
 * A file's box is at most 200 wide, the same as a sent picture. flexShrink lets a long name give
 * way inside it, so the single line is cut short and the icon keeps its room.
 */
const styles = StyleSheet.create({
  sent: { marginVertical: 4 },
  photo: { borderRadius: 12, backgroundColor: theme.surface },
  file: {
    height: 56,
    maxWidth: 200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.border,
    borderRadius: 12,
    backgroundColor: theme.surface,
  },
  name: { flexShrink: 1 },
});
