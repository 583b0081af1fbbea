import briefcase from 'fluentui-emoji/icons/flat/briefcase.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { EntryField } from '@/ui/entry/EntryField';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { useServedSource } from '@/ui/served/useServedSource';
import { ContactToSupportButton } from '../ContactToSupportButton';
import { WizardFrame } from '../WizardFrame';
import { RegisterCorvenaOrgStep2Provider, useRegisterCorvenaOrgStep2Store } from './StoreRegisterCorvenaOrgStep2';

export function ScreenOrganizationCode() {
  return (
    <RegisterCorvenaOrgStep2Provider>
      <Content />
    </RegisterCorvenaOrgStep2Provider>
  );
}

const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep2Store();
  return (
    <WizardFrame
      step={2}
      button={{
        text: t('CorvenaOrg:registration.step2.continueButton'),
        isLoading: store.submit.isRunning,
        testID: 'codeOrgBtnCorvena',
        onPress: store.submit.run,
      }}
      underButton={<ContactToSupportButton />}
    >
      <EntryHeading
        pictures={[briefcase, key]}
        pictureSize={104}
        title={t('CorvenaOrg:registration.step2.title')}
        subtitle={t('CorvenaOrg:registration.step2.description')}
      />
      <FormCard>
        <EntryField
          label={t('CorvenaOrg:registration.step2.placeholder')}
          imageSource={useServedSource('signUpSuitcase', briefcase)}
          imageWidthPercentage={7}
          imageRatio={1.375}
          keyboardType="number-pad"
          testID="codeOrgInputCorvena"
          value={store.organizationCode}
          errorText={store.errorMsg}
          onChangeText={store.setOrganizationCode}
          onSubmitEditing={() => store.submit.run()}
        />
        <EntryText fontSize={14} color={theme.textMuted}>
          {t('CorvenaOrg:registration.step2.noCodeText')}
        </EntryText>
      </FormCard>
    </WizardFrame>
  );
});
