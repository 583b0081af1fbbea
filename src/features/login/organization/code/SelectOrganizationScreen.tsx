import key from 'fluentui-emoji/icons/flat/key.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { observer } from 'mobx-react-lite';
import { languages } from '@/core/i18n/languages';
import { getLocaleInfo } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { Popups } from '@/ui/overlay/Popups';
import { useMainColor } from '@/ui/useMainColor';
import { MarketPopup } from './MarketPopup';
import { NoCodeButton } from './NoOrganizationCodeModal';
import { OrganizationCodeInput } from './OrganizationCodeInput';
import { SelectOrganizationStoreProvider, useSelectOrganizationStore } from './StoreSelectOrganization';

/** Where a member of an organisation starts: with its code. */
export function SelectOrganizationScreen({ params }: ScreenProps<'SELECT_ORGANIZATION'>) {
  return (
    <SelectOrganizationStoreProvider isFromSettings={params.isFromSettings}>
      <EntryFrame isBack testID="selectOrganization">
        <EntryHeading
          pictures={[officeBuilding, key]}
          title={t('selectOrganization:title')}
          subtitle={t('selectOrganization:subtitle')}
        />
        <OrganizationCodeForm />
        {getLocaleInfo()?.language === languages.ENGLISH && <NoCodeButton />}
        <Popups>
          <MarketPopup />
        </Popups>
      </EntryFrame>
    </SelectOrganizationStoreProvider>
  );
}

const OrganizationCodeForm = observer(function OrganizationCodeForm() {
  const store = useSelectOrganizationStore();
  return (
    <FormCard>
      <OrganizationCodeInput
        value={store.organizationCode}
        onChangeText={store.setorganizationCode}
        onSubmitEditing={store.getSegmentByOrganizationCode}
      />
      <PendrixButton
        text={t('selectOrganization:button.next')}
        backgroundColor={useMainColor()}
        testID="organizationCodeBtn"
        onPress={store.getSegmentByOrganizationCode}
      />
      <ErrorNote text={store.errorMsg} testID="organizationCodeError" />
    </FormCard>
  );
});
