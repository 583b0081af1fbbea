import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { entryLook } from '@/ui/entry/look';
import { PhoneInputCorvenaOrg } from '@/ui/phone/PhoneInputCorvenaOrg';
import { WizardFrame } from '../WizardFrame';
import type { WizardProps } from '../wizardParams';
import { BirthDayInputCorvenaOrg } from './BirthDayInputCorvenaOrg';
import { RegisterCorvenaOrgStep8StoreProvider, useRegisterCorvenaOrgStep8Store } from './StoreRegisterCorvenaOrgStep8';

export function ScreenBirthDateAndPhone({ params }: WizardProps) {
  return (
    <RegisterCorvenaOrgStep8StoreProvider params={params}>
      <Content />
    </RegisterCorvenaOrgStep8StoreProvider>
  );
}

const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep8Store();
  return (
    <WizardFrame
      step={8}
      params={store.params}
      button={{
        text: t('RegisterCorvenaOrgStep8:continueButton'),
        testID: 'phoneAndBirthBtnCorvena',
        onPress: store.registerStep8,
      }}
    >
      {!store.isHideBirthDate && (
        <FormCard>
          <EntryHeading title={t('RegisterCorvenaOrgStep8:birthDateTitle')} />
          <BirthDayInputCorvenaOrg
            value={store.birthDate}
            dateFormat={store.params.dateFormat}
            variant={entryLook.fieldVariant}
            errorText={store.inputErrorBirthDate}
            onChange={store.setBirthDate}
          />
        </FormCard>
      )}
      {!store.isHidePhone && (
        <FormCard>
          <EntryHeading
            title={t('RegisterCorvenaOrgStep8:phoneNumberTitle')}
            subtitle={t('RegisterCorvenaOrgStep8:phoneNumberDescription')}
          />
          <PhoneInputCorvenaOrg
            isSelfServiceSegment={store.params.isSelfServiceSegment}
            value={store.userPhone}
            variant={entryLook.fieldVariant}
            errorText={store.inputErrorPhoneNumber}
            onChange={store.setUserPhone}
            onSubmitEditing={() => store.registerStep8()}
          />
        </FormCard>
      )}
    </WizardFrame>
  );
});
