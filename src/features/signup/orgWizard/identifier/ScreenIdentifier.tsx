import identificationCard from 'fluentui-emoji/icons/flat/identification-card.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { OrganizationBadge } from '@/features/login/organization/OrganizationBadge';
import type { ScreenProps } from '@/navigation/params';
import { EntryField } from '@/ui/entry/EntryField';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { entryLook } from '@/ui/entry/look';
import { PhoneInputCountryChose } from '@/ui/phone/PhoneInputCountryChose';
import { useServedSource } from '@/ui/served/useServedSource';
import { ContactToSupportButton } from '../ContactToSupportButton';
import { WizardFrame } from '../WizardFrame';
import { RegisterCorvenaOrgStep3Provider, useRegisterCorvenaOrgStep3Store } from './StoreRegisterCorvenaOrgStep3';

export function ScreenIdentifier({ params }: ScreenProps<'REGISTER_CORVENA_ORG_STEP_3'>) {
  return (
    <RegisterCorvenaOrgStep3Provider params={params}>
      <Content />
    </RegisterCorvenaOrgStep3Provider>
  );
}

const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep3Store();
  const { params, loginType, submit } = store;
  const title = t('CorvenaOrg:registration.step3.title');
  const isPhone = params.segmentFeatures?.loginIdentifier === 'phone';
  const phoneIcon = useServedSource('signUpPhone', mobilePhone);
  const workerIcon = useServedSource('signUpWorker', identificationCard);
  const isInternational = params.isSelfServiceSegment && isPhone;
  const Input = isInternational ? PhoneInputCountryChose : EntryField;
  return (
    <WizardFrame
      step={3}
      params={params}
      button={{
        text: t('CorvenaOrg:registration.step3.nextButton'),
        isLoading: submit.isRunning,
        testID: 'codeEmployeeBtnCorvena',
        onPress: submit.run,
      }}
      underButton={<ContactToSupportButton subject={store.subjectForSupportMail} />}
    >
      <OrganizationBadge segment={{ theme: params.segmentTheme }} />
      <EntryHeading title={title} subtitle={loginType && t(loginType.description)} />
      <FormCard>
        <Input
          label={loginType && t(loginType.label)}
          accessibilityLabel={loginType ? undefined : title}
          variant={entryLook.fieldVariant}
          imageSource={isPhone ? phoneIcon : workerIcon}
          imageWidthPercentage={7}
          imageRatio={1.2857}
          keyboardType="number-pad"
          testID="codeEmployeeInputCorvena"
          value={store.identifier}
          errorText={store.errorMsg}
          onChangeText={store.setIdentifier}
          onSubmitEditing={() => submit.run()}
        />
      </FormCard>
    </WizardFrame>
  );
});
