/*
 * Shows the number field, the error note and the send button, all fed by the identity login store.
 * It keeps no state of its own, so it has to be rendered below an IdentityLoginStoreProvider.
 * Typing goes to setUserIdNum, and both the keyboard's submit key and the button start the same
 * run.
 */
import { observer } from 'mobx-react-lite';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { ErrorNote } from '../frame/ErrorNote';
import { FormCard } from '../frame/FormCard';
import { useIdentityLoginStore } from './IdentityLoginStore';

interface Props {
  label: string;
  buttonText: string;
  maxLength: number;
  /** The start of its test ids. */
  name: 'halvren' | 'tuslan';
}

/** An identity number, its error and the button that sends it. */
export const IdentityForm = observer(function IdentityForm({ label, buttonText, maxLength, name }: Props) {
  const store = useIdentityLoginStore();
  // Called without an argument, so allowLimited stays false. Handing run itself to onPress would
  // pass the press event as allowLimited.
  const submit = () => store.submit.run();
  return (
    <FormCard>
      <PendrixTextInput
        label={label}
        value={store.userIdNum}
        maxLength={maxLength}
        iconName="id-card-outline"
        keyboardType="number-pad"
        testID={`${name}IdNumLogin`}
        onChangeText={store.setUserIdNum}
        onSubmitEditing={submit}
      />
      <ErrorNote text={store.errorText} testID={`${name}IdNumErrMsg`} />
      <PendrixButton text={buttonText} isLoading={store.submit.isRunning} testID={`${name}LoginBtn`} onPress={submit} />
    </FormCard>
  );
});
