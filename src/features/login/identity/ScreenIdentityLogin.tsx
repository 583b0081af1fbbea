/*
 * Builds the first screen of both identity-number editions from one layout and a Look for each.
 * The exported screens only choose the Look. IdentityLogin puts its check into the store's
 * provider and draws the frame, pictures and texts, while Form below it reads the store, sends the
 * number and shows the error or the modal. A difference between the editions therefore belongs in
 * Look, unless it concerns the check itself.
 */
import greenSalad from 'fluentui-emoji/icons/flat/green-salad.svg';
import manRunning from 'fluentui-emoji/icons/flat/man-running-default.svg';
import lotusPosition from 'fluentui-emoji/icons/flat/person-in-lotus-position-default.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { measureScreenShown } from '@/core/startup/measure';
import type { Scene } from '@/editions/sets/types';
import { ModalNotEligibleUserHalvren } from '@/features/help/notEligible/ModalNotEligibleUserHalvren';
import { ModalNotEligibleUserTuslan } from '@/features/help/notEligible/ModalNotEligibleUserTuslan';
import { routes } from '@/navigation/routes';
import { HalvrenClientLogo } from '@/ui/brand/HalvrenClientLogo';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryField } from '@/ui/entry/EntryField';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { Logo } from '@/ui/images/Logo';
import { Popups } from '@/ui/overlay/Popups';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { halvrenCheck, type IdentityCheck, tuslanCheck } from './identityChecks';
import { IdentityLoginStoreProvider, useIdentityLoginStore } from './IdentityLoginStore';

/**
 * What differs between the two editions. Its texts are keys, translated during rendering, so the
 * constants below do not fix a language when the module loads.
 */
interface Look {
  /** The start of the form's test ids. */
  name: string;
  testID: string;
  /**
   * Decides which server function is asked and which error texts appear; it has to belong to the
   * same edition as NotEligibleModal.
   */
  check: IdentityCheck;
  pictures: Scene;
  pictureSize: number;
  /** The client's logo stands at the foot, in place of the edition's under the title. */
  hasClientLogo?: boolean;
  title: TextKey;
  explanation: TextKey[];
  label: TextKey;
  button: TextKey;
  /**
   * Counts characters after tidying, because it goes to setUserIdNum and not to the field.
   */
  maxLength: number;
  /**
   * Typed by the Halvren modal's props, so another edition's modal has to accept the same set, the
   * limited-member ones included.
   */
  NotEligibleModal: ComponentType<ComponentProps<typeof ModalNotEligibleUserHalvren>>;
}

/**
 * The three explanation keys become one subtitle of three lines.
 */
const HALVREN: Look = {
  name: 'halvren',
  testID: 'loginHalvren',
  check: halvrenCheck,
  pictures: [manRunning, trophy, wrappedGift],
  pictureSize: 160,
  hasClientLogo: true,
  title: 'halvrenLogin:explanationText.line1',
  explanation: [
    'halvrenLogin:explanationText.line2',
    'halvrenLogin:explanationText.line3',
    'halvrenLogin:explanationText.line4',
  ],
  label: 'halvrenLogin:idNumInput.placeholder',
  button: 'selectOrganization:button',
  maxLength: 11,
  NotEligibleModal: ModalNotEligibleUserHalvren,
};

/**
 * Without hasClientLogo the foot stays empty, and the served logo appears between title and
 * explanation.
 */
const TUSLAN: Look = {
  name: 'tuslan',
  testID: 'loginTuslan',
  check: tuslanCheck,
  pictures: [lotusPosition, redHeart, greenSalad],
  pictureSize: 130,
  title: 'tuslanLogin:title',
  explanation: ['tuslanLogin:explanationText'],
  label: 'tuslanLogin:idNumInput.placeholder',
  button: 'tuslanLogin:continueBtn.text',
  maxLength: 9,
  NotEligibleModal: ModalNotEligibleUserTuslan,
};

export function ScreenLoginHalvren() {
  return <IdentityLogin look={HALVREN} />;
}

export function ScreenLoginTuslan() {
  // The empty dependency list reports the screen once per mount, not on each render.
  useEffect(() => measureScreenShown({ screenName: routes.LOGIN_TUSLAN }), []);
  return <IdentityLogin look={TUSLAN} />;
}

/** The first screen of an edition whose members are known by their identity number. */
function IdentityLogin({ look }: { look: Look }) {
  // The provider has to enclose Form, which takes the store from it. The heading is split in two,
  // title first and explanation later, so that the logo can stand between them.
  return (
    <IdentityLoginStoreProvider check={look.check}>
      <EntryFrame top={null} footer={look.hasClientLogo && <HalvrenClientLogo />} testID={look.testID}>
        <EntryHeading pictures={look.pictures} pictureSize={look.pictureSize} title={t(look.title)} />
        {!look.hasClientLogo && <ServedPicture name="tuslanLogo" standIn={<Logo height={48} />} style={styles.logo} />}
        <EntryHeading subtitle={look.explanation.map((line) => t(line)).join('\n')} />
        <Form look={look} />
      </EntryFrame>
    </IdentityLoginStoreProvider>
  );
}

/**
 * An observer of its own, so typing, a running call or an opening modal redraws the form and
 * leaves the frame and headings alone.
 */
const Form = observer(function Form({ look: { name, label, button, maxLength, NotEligibleModal } }: { look: Look }) {
  const store = useIdentityLoginStore();
  // The wrapper keeps the press event from arriving as allowLimited, which would let a limited
  // member through unasked. Only the modal's onContinueLimited leads to a run with true.
  const submit = () => store.submit.run();
  return (
    <FormCard>
      <EntryField
        label={t(label)}
        value={store.userIdNum}
        iconName="id-card-outline"
        keyboardType="number-pad"
        testID={`${name}IdNumLogin`}
        // The field itself would cut a pasted number before its dash is gone.
        onChangeText={(text) => store.setUserIdNum(text, maxLength)}
        onSubmitEditing={submit}
      />
      <ErrorNote text={store.errorText} testID={`${name}IdNumErrMsg`} />
      <PendrixButton text={t(button)} isLoading={store.submit.isRunning} testID={`${name}LoginBtn`} onPress={submit} />
      <Popups>
        <NotEligibleModal
          isFromRegistration
          isVisible={store.isModalNotEligibleUserVisible}
          isLimitedUser={store.isLimitedUser}
          onContinueLimited={store.continueAsLimitedUser}
          onClose={store.closeModal}
        />
      </Popups>
    </FormCard>
  );
});

const styles = StyleSheet.create({ logo: { alignSelf: 'center' } });
