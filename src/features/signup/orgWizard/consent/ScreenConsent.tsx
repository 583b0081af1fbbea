import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import scroll from 'fluentui-emoji/icons/flat/scroll.svg';
import shield from 'fluentui-emoji/icons/flat/shield.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { goBack } from '@/navigation/actions';
import { useOnBlur, useOnFocus } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { Popups } from '@/ui/overlay/Popups';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { ConsentBox } from '../../finish/ConsentBox';
import { WizardFrame } from '../WizardFrame';
import { getWizardColor, type WizardProps } from '../wizardParams';
import { RegisterCorvenaOrgStep6StoreProvider, useRegisterCorvenaOrgStep6Store } from './StoreRegisterCorvenaOrgStep6';

export function ScreenConsent({ params }: WizardProps) {
  return (
    <RegisterCorvenaOrgStep6StoreProvider params={params}>
      <Content />
      <Popups>
        <IConfirmModal />
      </Popups>
    </RegisterCorvenaOrgStep6StoreProvider>
  );
}

const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep6Store();
  useOnFocus(() => store.setIsInView(true));
  useOnBlur(() => store.setIsInView(false));
  return (
    <WizardFrame
      step={6}
      params={store.params}
      button={{
        text: t('RegisterCorvenaOrgStep6:continueButton'),
        disabled: !store.isConfirmTermsOfUseAndPrivacyPolicy,
        testID: 'iconsScreenBtnCorvena',
        onPress: store.registerStep6,
      }}
    >
      <EntryHeading title={t('RegisterCorvenaOrgStep6:title')} />
      <ServedPicture name="signUpTerms" standIn={[handshake, scroll, shield]} style={styles.picture} />
    </WizardFrame>
  );
});

const IConfirmModal = observer(function IConfirmModal() {
  const store = useRegisterCorvenaOrgStep6Store();
  const color = getWizardColor(store.params);
  return (
    <BottomSheet isVisible={store.isShowIConfirmModal} mustBeAnswered style={styles.sheet} onClose={goBack}>
      <ConsentBox
        text={t('RegisterCorvenaOrgStep6:allowUpdates')}
        color={color}
        value={store.isRecieveUpdates}
        testID="updatesChkBxCorvena"
        onToggle={() => store.toggle('isRecieveUpdates')}
      />
      <ConsentBox
        text={t('RegisterCorvenaOrgStep6:confirmTermsOfUseAndPrivacyPolicy1')}
        termsLink={t('RegisterCorvenaOrgStep6:confirmTermsOfUseAndPrivacyPolicy2')}
        color={color}
        value={store.isConfirmTermsOfUseAndPrivacyPolicy}
        testID="termsChkBxCorvena"
        onToggle={() => store.toggle('isConfirmTermsOfUseAndPrivacyPolicy')}
      />
      {store.showAlert && <ErrorNote text={t('registerStep2:Alert.termsAndConditions.text')} />}
      <PendrixButton
        text={t('RegisterCorvenaOrgStep6:modalButton')}
        backgroundColor={color}
        testID="confirmModalBtnCorvena"
        onPress={store.validateConfirmTermsOfUse}
      />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  sheet: { gap: 18, paddingTop: 28 },
});
