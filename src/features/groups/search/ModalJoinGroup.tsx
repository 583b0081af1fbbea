/*
 * Asks for a group's password before the user joins it, in one of three looks. The search store
 * holds everything that changes: the selected group opens the modal, the typed password and the
 * error text feed the field, and `join` sends the request from the button as well as from the
 * keyboard. The component itself only picks the look, by organisation first and by segment after
 * that, and takes pictures, wording and colour from it.
 */
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { readableOnWhite } from '@/editions/contrast';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { Illustration } from '@/ui/images/Illustration';
import { MerovaCloseButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { Body, Heading } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import { useSearchGroupsStore } from './StoreSearchGroups';

/**
 * What differs between the looks. A field left out leaves out its part of the modal: no picture in
 * that place, or no text for a cancel button.
 */
interface Look {
  /** Over the title. */
  pictures?: Scene;
  /** Under it. */
  groupsPicture?: Scene;
  prompt: TextKey;
  ok: TextKey;
  cancel?: TextKey;
}

const COMMON: Look = {
  pictures: [key],
  prompt: 'Groups:modalJoinGroupBody.WhatIsLeftBot',
  ok: 'groups:groups.commonModal',
  cancel: 'Groups:searchGroup.ModalJoinGroupBody.cancel',
};
/**
 * Borrows the prompt from `COMMON`, which must therefore be declared first. It names no cancel
 * text.
 */
const MEROVA: Look = { pictures: [wavingHand, key], prompt: COMMON.prompt, ok: 'groups:groupsMerova.commonModal' };
const CORVENA_ORG: Look = {
  groupsPicture: [handshake, key],
  prompt: 'CorvenaOrg:Groups:modalJoinGroupBody.WhatIsLeftBot',
  ok: 'CorvenaOrg:modalJoinGroup.okButton',
  cancel: 'CorvenaOrg:modalJoinGroup.cancelButton',
};

/** Asks for the password of the group that was pressed. */
export const ModalJoinGroup = observer(function ModalJoinGroup() {
  const store = useSearchGroupsStore();
  const { segmentId } = useRootStore().userInfoStore;
  // The organisation is asked first, so in Corvena the segment has no say. Further down the look
  // is compared by identity, with `COMMON` for the colour and with `MEROVA` for the centring, so
  // it has to be one of these constants itself and not a copy.
  const look = getIsCorvenaOrg() ? CORVENA_ORG : bySegment(segmentId, { default: COMMON, MEROVA });
  const mainColor = useMainColor();
  // Merova's and Corvena's words are dark; the others' have the organisation's colour.
  const color = look === COMMON ? readableOnWhite(mainColor, theme.accentText) : theme.text;
  // Serves as the heading and as the modal's accessibility label.
  const title = t('Groups:modalJoinGroupBody.GoodYouCame');

  // There is no open flag: the modal is visible as long as a group is selected, and cancel,
  // backdrop and close button all go through `dismissModal`. The children are built even when
  // nothing is selected, hence the `?.` before the group's name.
  return (
    <PendrixCommonModal
      reverseButtons
      isVisible={store.selectedGroup !== undefined}
      accessibilityLabel={title}
      okText={t(look.ok)}
      onOkPress={store.join.run}
      isLoading={store.join.isRunning}
      testIdOkBtn="joinGroupOk"
      cancelText={look.cancel && t(look.cancel)}
      onCancelPress={store.dismissModal}
      onBackdropPress={store.dismissModal}
    >
      <MerovaCloseButton onPress={store.dismissModal} />
      <View style={styles.body}>
        {look.pictures && <Illustration pictures={look.pictures} size={104} />}
        <Heading isCentered color={color}>
          {title}
        </Heading>
        {look.groupsPicture && <Illustration pictures={look.groupsPicture} size={104} />}
        <Body isCentered>{t('Groups:modalJoinGroupBody.WhatIsLeftTop')}</Body>
        <Heading writtenAs="name" isCentered>
          {store.selectedGroup?.name}
        </Heading>
        <Body isCentered>{t(look.prompt)}</Body>
        <GroupPassword color={color} isCentred={look === MEROVA} />
      </View>
    </PendrixCommonModal>
  );
});

/**
 * The password is read here and not in the modal, so a keystroke renders only the field again.
 */
const GroupPassword = observer(function GroupPassword({ color, isCentred }: { color: string; isCentred: boolean }) {
  const store = useSearchGroupsStore();
  const mainColor = useMainColor();
  const name = t('groups:modalJoinGroupBody.textInputPendrix');
  // Corvena's field has a label, the others show the same text as a placeholder on an underlined
  // field that takes the focus at once. The props after the spread hold for both. Submitting from
  // the keyboard runs the same `join` as the OK button; the arrow function keeps the keyboard's
  // event out of its arguments.
  return (
    <PendrixTextInput
      {...(getIsCorvenaOrg()
        ? { label: name, onFocusColor: mainColor }
        : {
            placeholder: name,
            autoFocus: true,
            variant: 'underlined',
            textColor: color,
            placeholderColor: color,
            placeholderTextColor: theme.textMuted,
            onFocusColor: color,
            selectionColor: color,
            style: isCentred && styles.centred,
          })}
      value={store.passwordInput}
      onChangeText={store.setPasswordInput}
      onSubmitEditing={() => void store.join.run()}
      errorText={store.errorText}
      autoCapitalize="none"
      autoCorrect={false}
      container={styles.field}
      testID="groupPassword"
    />
  );
});

/**
 * `centred` is applied to Merova's field alone; for the common look the style is `false`, which
 * React Native ignores.
 */
const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', gap: 4 },
  field: { marginTop: 10 },
  centred: { textAlign: 'center' },
});
