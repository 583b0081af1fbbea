/*
 * Shows one input and a save button for whichever value the opening screen passed in its params.
 * The provider creates a store from those params; the input feeds it each change and shows the
 * error it returns, and both the button and the keyboard's submit key call the same `save`. The
 * app edition decides the top bar and the look of the field, while the user's segment can change
 * the button's colour and shape.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_DARK_BLUE_1, TUSLAN_ORANGE } from '@/editions/colors';
import { FONT_RUBIK_BOLD } from '@/editions/fonts';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { useMainColor } from '@/ui/useMainColor';
import { MAX_FIELD_LENGTH } from '../checks';
import { FieldsCard, ProfileFrame } from '../ProfileFrame';
import { SetPersonalDetailsStoreProvider, useSetPersonalDetailsStore } from './SetPersonalDetailsStore';

const styles = StyleSheet.create({
  // An error that comes or goes must not move the button.
  roomForError: { minHeight: 100 },
  merovaRoomForError: { minHeight: 124 },
  figure: { height: 58, textAlign: 'center' },
  pill: { borderRadius: 25 },
});

/**
 * Chosen once, when the module loads. The numeric keyboard given for MEROVA is a fallback, used
 * when the params name no keyboard.
 */
const fieldLook = byEdition<TextFieldProps>({
  default: { maxLength: MAX_FIELD_LENGTH, container: styles.roomForError },
  MEROVA: {
    variant: 'ruled',
    keyboardType: 'numeric',
    fontFamily: FONT_RUBIK_BOLD,
    fontSize: 26,
    textColor: MEROVA_TEXT_DARK_BLUE_1,
    style: styles.figure,
    container: styles.merovaRoomForError,
  },
});

/** Edits one value for the screen that opened it. */
export function ScreenSetPersonalDetails({ params }: ScreenProps<'SET_PERSONAL_DETAILS'>) {
  const topBar = byEdition({
    default: <TopBar isBack center={<HeadLine>{t('PersonalDetails:TopBar')}</HeadLine>} />,
    TUSLAN: <TransparentTopBar isBack />,
    MEROVA: <TopBar isBack isMerova />,
  });
  // The provider has to enclose both the input and the button, as they share one store through its
  // context.
  return (
    <SetPersonalDetailsStoreProvider params={params}>
      <ProfileFrame testID="fieldEditor" topBar={topBar}>
        <FieldsCard>
          <InputField />
          <SaveButton />
        </FieldsCard>
      </ProfileFrame>
    </SetPersonalDetailsStoreProvider>
  );
}

const InputField = observer(function InputField() {
  const { params, inputValue, inputError, setInputValue, save } = useSetPersonalDetailsStore();
  // E-mail is set apart twice: it gets no automatic capitals, and its text is not selected on
  // focus. A 'number-pad' value is selected, so the first key replaces it; a 'default' one keeps
  // the cursor.
  const isEmail = params.keyboardType === 'email-address';
  return (
    <PendrixTextInput
      {...fieldLook}
      autoFocus
      // A number is typed anew, a name or an address may only be corrected.
      selectTextOnFocus={params.keyboardType !== 'default' && !isEmail}
      autoCapitalize={isEmail ? 'none' : 'words'}
      autoCorrect={false}
      label={params.label}
      iconName={params.icon}
      keyboardType={params.keyboardType ?? fieldLook.keyboardType}
      value={inputValue}
      errorText={inputError}
      onChangeText={setInputValue}
      // The keyboard stays for whoever has still to mend the value.
      submitBehavior={inputError ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={save}
      testID="personalDetailsInput"
      errorTestID="personalDetailsInputError"
    />
  );
});

const SaveButton = observer(function SaveButton() {
  const { segmentId } = useRootStore().userInfoStore;
  // The object is built before an edition is picked, so the `useMainColor` hook runs on every
  // render whatever the edition, as React's rule on hook order demands.
  const color = byEdition({ default: useMainColor(), MEROVA: MEROVA_LIGHT_BLUE_6 });
  // The segment outranks the edition here: a Tuslan user gets the orange pill even where `color`
  // holds something else.
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  return (
    <PendrixButton
      text={t('SetPersonalDetails:button.text', null, segmentId)}
      backgroundColor={isTuslan ? TUSLAN_ORANGE : color}
      style={isTuslan && styles.pill}
      onPress={useSetPersonalDetailsStore().save}
      testID="personalDetailsSaveBtn"
    />
  );
});
