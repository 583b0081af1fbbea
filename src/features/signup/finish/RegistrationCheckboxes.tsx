import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { TextSmall } from '@/ui/text/texts';
import type { Consents } from '../contract';
import { ConsentBox } from './ConsentBox';
import { useRegister2Store } from './StoreRegister2';

/** The consents that the edition and the organisation ask for. */
export const RegistrationCheckboxes = observer(function RegistrationCheckboxes() {
  const store = useRegister2Store();
  const { isMerova, record } = store;
  const segmentId = convertAppTypeToSegment();
  const passInfoText = record.shouldConfirmPassInfoOrg
    ? t('registerStep2:confirmPassInfo.text')
    : store.merovaConsent.data?.confirmationText;
  const bind = (consent: keyof Consents) => ({ value: store.consents[consent], onToggle: () => store.toggle(consent) });

  return (
    <>
      <ConsentBox
        {...bind('isTermsAndConditionsConfirmed')}
        text={t('registerStep2:IConfirmText', null, segmentId)}
        termsLink={t('registerStep2:IConfirmTextUnderline', null, segmentId)}
        isMarked={isMerova}
        testID="registerConfirmTermsChkBx"
      />
      {isMerova && (
        <ConsentBox
          {...bind('isConfirmedHealthyForApp')}
          text={t('registerStep2:confirmHealthy.text')}
          isMarked
          testID="registerConfirmHealthyChkBx"
        />
      )}
      {passInfoText ? (
        <ConsentBox {...bind('isConfirmedPassInfo')} text={passInfoText} testID="registerConfirmPassInfoChkBx" />
      ) : null}
      <ConsentBox
        {...bind('isMailingListOptIn')}
        text={t('registerStep2:ReceiveUpdatesCheckBox.text', null, segmentId)}
        testID="registerReceiveUpdatesChkBx"
      />
      {isMerova && <TextSmall color={theme.accentText}>{t('registerStep2:mustText')}</TextSmall>}
    </>
  );
});
