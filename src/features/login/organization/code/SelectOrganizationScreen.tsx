/*
 * Lays out the screen where a user types an organisation code. A store provider wraps the whole
 * frame, so the form and the market popup share one store: the form edits and checks the code, and
 * the popup appears when that check finds an organisation of the other market. The link for users
 * without a code shows only when the locale's language is English.
 */
import key from 'fluentui-emoji/icons/flat/key.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { observer } from 'mobx-react-lite';
import { languages } from '@/core/i18n/languages';
import { getLocaleInfo } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { EntryButton } from '@/ui/entry/EntryButton';
import { BottomPicture, MakersLogo } from '@/ui/entry/EntryFooter';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { groundOfColor } from '@/ui/entry/ground';
import { Popups } from '@/ui/overlay/Popups';
import { useMainColor } from '@/ui/useMainColor';
import { MarketPopup } from './MarketPopup';
import { NoCodeButton } from './NoOrganizationCodeModal';
import { OrganizationCodeInput } from './OrganizationCodeInput';
import { SelectOrganizationStoreProvider, useSelectOrganizationStore } from './StoreSelectOrganization';

/** Where a member of an organisation starts: with its code. */
export const SelectOrganizationScreen = observer(function SelectOrganizationScreen({
  params,
}: ScreenProps<'SELECT_ORGANIZATION'>) {
  // This component stands above the provider and cannot read the store itself, which is why the
  // form and the popup are components of their own that call the hook.
  return (
    <SelectOrganizationStoreProvider isFromSettings={params.isFromSettings}>
      <EntryFrame
        isBack
        ground={groundOfColor(useMainColor())}
        footer={
          <>
            <BottomPicture />
            <MakersLogo />
          </>
        }
        testID="selectOrganization"
      >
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
});

/**
 * The form alone observes the code, the error and the running check, so a keystroke does not
 * re-render the frame, heading and footer. The keyboard's submit key and the button both go
 * through `check`, which also drives the button's loading state.
 */
const OrganizationCodeForm = observer(function OrganizationCodeForm() {
  const store = useSelectOrganizationStore();
  return (
    <FormCard isOpen>
      <OrganizationCodeInput
        value={store.organizationCode}
        onChangeText={store.setorganizationCode}
        onSubmitEditing={() => store.check.run()}
      />
      <EntryButton
        text={t('selectOrganization:button.next')}
        testID="organizationCodeBtn"
        isLoading={store.check.isRunning}
        onPress={() => store.check.run()}
      />
      <ErrorNote text={store.errorMsg} testID="organizationCodeError" />
    </FormCard>
  );
});
