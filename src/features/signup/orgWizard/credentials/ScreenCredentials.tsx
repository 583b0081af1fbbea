import envelope from 'fluentui-emoji/icons/flat/envelope.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { EmailInput, PasswordInput } from '@/features/login/email/fields';
import { describeLoginError } from '@/features/login/session/errorTexts';
import { WrongDetailsAlert } from '@/features/login/session/WrongDetailsAlert';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { useFieldsInTurn } from '@/ui/fields/useFieldsInTurn';
import { TextSmall } from '@/ui/text/texts';
import { RegisterAlert } from '../../register/RegisterAlert';
import { WizardFrame } from '../WizardFrame';
import type { WizardProps } from '../wizardParams';
import { RegisterCorvenaOrgStep5StoreProvider, useRegisterCorvenaOrgStep5Store } from './StoreRegisterCorvenaOrgStep5';

export function ScreenCredentials({ params }: WizardProps) {
  return (
    <RegisterCorvenaOrgStep5StoreProvider params={params}>
      <Content />
    </RegisterCorvenaOrgStep5StoreProvider>
  );
}

const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep5Store();
  const inTurn = useFieldsInTurn();
  return (
    <WizardFrame
      step={5}
      params={store.params}
      button={{
        text: t('RegisterCorvenaOrgStep5:button'),
        isLoading: store.submit.isRunning,
        testID: 'submitEmailBtnCorvena',
        onPress: store.submit.run,
      }}
    >
      <EntryHeading
        pictures={[envelope, locked]}
        pictureSize={96}
        title={t('RegisterCorvenaOrgStep5:title')}
        subtitle={t('RegisterCorvenaOrgStep5:description')}
      />
      <FormCard>
        <EmailInput
          {...inTurn(0)}
          label={t('RegisterCorvenaOrgStep5:email')}
          testID="emailInputCorvena"
          value={store.email}
          onChangeText={store.setEmail}
        />
        <PasswordInput
          ref={inTurn(1).ref}
          label={t('RegisterCorvenaOrgStep5:password')}
          autoComplete="new-password"
          value={store.password}
          onChangeText={store.setPassword}
          onSubmitEditing={() => store.submit.run()}
        />
        <TextSmall color={theme.textMuted}>{t('RegisterCorvenaOrgStep5:passwordDescription')}</TextSmall>
        {/* The edition words some codes its own way; the rest read as in the other editions. */}
        {describeLoginError(store.error, true) ? (
          <WrongDetailsAlert store={store} isRegistration />
        ) : (
          <RegisterAlert error={store.error} failureText={store.failureText} />
        )}
      </FormCard>
    </WizardFrame>
  );
});
