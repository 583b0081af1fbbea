/*
 * Shows the wizard step that asks for a name and a gender. The outer component provides a store
 * built for the given params, and the inner one reads it through the hook, so the provider has to
 * stay above it. Input goes to the store's setters, and values and error texts come back as props.
 * The continue button only calls the store, which decides whether the wizard moves on.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { NameInput } from '../../register/NameInput';
import { WizardFrame } from '../WizardFrame';
import { getWizardColor, type WizardProps } from '../wizardParams';
import { GenderOptions } from './GenderOptions';
import { RegisterCorvenaOrgStep7StoreProvider, useRegisterCorvenaOrgStep7Store } from './StoreRegisterCorvenaOrgStep7';

export function ScreenNameAndGender({ params }: WizardProps) {
  return (
    <RegisterCorvenaOrgStep7StoreProvider params={params}>
      <Content />
    </RegisterCorvenaOrgStep7StoreProvider>
  );
}

/**
 * Being an observer, it renders again when a store field read here changes, for example when a
 * press sets an error text. The store's methods can be passed on bare because autoBind ties them
 * to it.
 */
const Content = observer(function Content() {
  const store = useRegisterCorvenaOrgStep7Store();
  return (
    <WizardFrame
      step={7}
      params={store.params}
      button={{
        text: t('RegisterCorvenaOrgStep7:continueButton'),
        testID: 'genderAndNameBtnCorvena',
        onPress: store.registerStep7,
      }}
    >
      <FormCard>
        <EntryHeading
          title={t('RegisterCorvenaOrgStep7:nameTitle')}
          subtitle={t('RegisterCorvenaOrgStep7:nameDescription')}
        />
        <NameInput
          label={t('RegisterCorvenaOrgStep7:name')}
          maxLength={undefined}
          testID="nameInputCorvena"
          value={store.name}
          errorText={store.nameErrorText}
          onChangeText={store.setName}
        />
      </FormCard>
      <FormCard>
        <EntryHeading title={t('RegisterCorvenaOrgStep7:genderTitle')} />
        <GenderOptions value={store.gender} color={getWizardColor(store.params)} onChange={store.setGender} />
        <ErrorNote text={store.genderErrorText} />
      </FormCard>
    </WizardFrame>
  );
});
