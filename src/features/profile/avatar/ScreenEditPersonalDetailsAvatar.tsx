/*
 * Puts the avatar editor, larger than its default size, above a line of text in the shared profile
 * frame. Nothing is kept here: picking, uploading and deleting happen within EditableAvatar. No
 * `changeText` is passed, so the link reads the same with and without a picture.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TextMed } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { ProfileFrame } from '../ProfileFrame';
import { EditableAvatar } from './EditableAvatar';

/** The picture alone, for a user who comes from a competition. */
export function ScreenEditPersonalDetailsAvatar() {
  return (
    <ProfileFrame
      testID="editAvatarScreen"
      topBar={<CorvenaOrgCommonTopBar isBack BodyText={t('corvenaOrg:EditPersonalDetailsAvatar.backButton.text')} />}
    >
      <View style={styles.body}>
        <EditableAvatar linkText="corvenaOrg:changePhoto.modalPersonal.link" size={160} />
        <TextMed isCentered color={theme.textMuted}>
          {t('corvenaOrg:EditPersonalDetailsAvatar.mainText')}
        </TextMed>
      </View>
    </ProfileFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: 30, padding: 16 },
});
