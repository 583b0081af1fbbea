/*
 * Draws the way out of a group on top of a `LeaveGroup` store, which holds both the modal's
 * visibility and the running call. The button opens the modal through `ask`, and the link at its
 * foot starts `leave.run`. That call closes the modal itself when it ends, whether it succeeded or
 * failed, so nothing here waits for it.
 */
import door from 'fluentui-emoji/icons/flat/door.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Strong } from '@/ui/text/typography';
import type { GroupId } from '../contract';
import type { LeaveGroup } from './LeaveGroup';

interface Props {
  leaving: LeaveGroup;
  groupId: GroupId;
  /**
   * Shown in the modal, and passed along with the id so that a failure reported after the user has
   * moved on can say which group it concerns.
   */
  groupName: string;
}

/** The button at the foot of a group's screen, and the modal in which staying is the main choice. */
export const LeaveGroupButton = observer(function LeaveGroupButton({ leaving, groupId, groupName }: Props) {
  // `ask` and `dismiss` are passed bare, which works because the store binds its methods. During
  // the call the main button does nothing, while a press on the backdrop still closes the modal
  // and the call goes on.
  return (
    <>
      <PendrixButton
        variant="outlined"
        text={t('groupSettingsMerova:leaveGroupButtonText')}
        onPress={leaving.ask}
        style={styles.button}
        testID="leaveGroup"
      />
      <SimpleModal
        isVisible={leaving.isModalLeaveGroupVisible}
        mainImage={
          <ServedPicture
            name="leaveGroup"
            standIn={<Illustration pictures={[door, wavingHand]} size={120} />}
            style={styles.picture}
          />
        }
        title={t('groupSettingsMerova:modalLeaveGroup:title')}
        description={t('groupSettingsMerova:modalLeaveGroup:description')}
        additionalTextLines={<Strong isCentered>{t('Groups:modalLeaveGroup.groupName', { groupName })}</Strong>}
        okText={t('groupSettingsMerova:modalLeaveGroup:backText')}
        // Whoever is already leaving must not read that they stay.
        onOkPress={() => leaving.leave.isRunning || leaving.dismiss()}
        testIdOkBtn="stayInGroup"
        onBackdropPress={leaving.dismiss}
        bottomText={
          <PendrixButton
            variant="link"
            text={t('groupSettingsMerova:modalLeaveGroup:leave')}
            textColor={theme.danger}
            isLoading={leaving.leave.isRunning}
            onPress={() => leaving.leave.run(groupId, groupName)}
            testID="confirmLeaveGroup"
          />
        }
      />
    </>
  );
});

const styles = StyleSheet.create({
  picture: { minHeight: 120 },
  button: { marginHorizontal: 16, marginVertical: 24 },
});
