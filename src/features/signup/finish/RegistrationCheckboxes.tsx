/*
 * Draws the consent boxes of the last sign-up step and ties each one to a flag in the store's
 * consents. A tick goes through the store's toggle, which also clears the shown error, and the
 * changed flag redraws the box. Nothing is checked here: the store validates some flags on submit
 * and sends them all with the record.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { FailedState } from '@/ui/states/FailedState';
import { Spinner } from '@/ui/states/Spinner';
import { TextSmall } from '@/ui/text/texts';
import type { Consents } from '../contract';
import { ConsentBox } from './ConsentBox';
import { useRegister2Store } from './StoreRegister2';

/**
 * The organisation's wording and Merova's both end in this box, so they share the one flag
 * isConfirmedPassInfo.
 */
const PassInfoBox = observer(function PassInfoBox({ text }: { text: string }) {
  const store = useRegister2Store();
  return (
    <ConsentBox
      value={store.consents.isConfirmedPassInfo}
      text={text}
      testID="registerConfirmPassInfoChkBx"
      onToggle={() => store.toggle('isConfirmedPassInfo')}
    />
  );
});

/** Without its text the consent cannot be given, though the server may insist on it. */
const MerovaPassInfoBox = observer(function MerovaPassInfoBox() {
  const { status, data, error, retry } = useRegister2Store().merovaConsent;
  if (status === 'loading') return <Spinner />;
  if (status === 'failed') return <FailedState isCompact error={error} onRetry={retry} />;
  // An answer without a text shows no box, and the flag then stays false.
  return data?.confirmationText ? <PassInfoBox text={data.confirmationText} /> : null;
});

/** The consents that the edition and the organisation ask for. */
export const RegistrationCheckboxes = observer(function RegistrationCheckboxes() {
  const store = useRegister2Store();
  const { isMerova, record } = store;
  // Only the terms and the mailing list texts are worded per segment; the other boxes pass none.
  const segmentId = convertAppTypeToSegment();
  const bind = (consent: keyof Consents) => ({ value: store.consents[consent], onToggle: () => store.toggle(consent) });

  // The organisation's request is tested first, so in Merova it replaces the loaded text and two
  // boxes never compete for one flag.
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
      {record.shouldConfirmPassInfoOrg ? (
        <PassInfoBox text={t('registerStep2:confirmPassInfo.text')} />
      ) : (
        isMerova && <MerovaPassInfoBox />
      )}
      <ConsentBox
        {...bind('isMailingListOptIn')}
        text={t('registerStep2:ReceiveUpdatesCheckBox.text', null, segmentId)}
        testID="registerReceiveUpdatesChkBx"
      />
      {isMerova && <TextSmall color={theme.accentText}>{t('registerStep2:mustText')}</TextSmall>}
    </>
  );
});
