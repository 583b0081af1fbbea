import bustsInSilhouette from 'fluentui-emoji/icons/flat/busts-in-silhouette.svg';
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { ModalLines } from '@/ui/entry/ModalLines';
import { SelectField } from '@/ui/fields/SelectField';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { LoginLink } from '../identifier/clientPieces';
import { OrganizationBadge } from '../OrganizationBadge';
import { groundOf } from '../organizationLook';
import { SearchOptionModal } from './SearchOptionModal';
import { OrganizationSelectGroupStoreProvider, useOrganizationSelectGroupStore } from './StoreOrganizationSelectGroup';

/** Asks a member of an organisation which of its groups they belong to. */
export function ScreenOrganizationSelectGroup({ params }: ScreenProps<'ORGANIZATION_SELECT_GROUP'>) {
  const { segment } = params.orgLoginInfo;
  const { buttonColor, bottomText } = segment?.theme?.organizationLogin ?? {};
  return (
    <OrganizationSelectGroupStoreProvider params={params}>
      <EntryFrame isBack ground={groundOf(segment)} testID="organizationSelectGroup">
        <OrganizationBadge segment={segment} />
        <EntryHeading title={t('OrganizationSelectGroup.title')} />
        <Form buttonColor={buttonColor} />
        {bottomText ? <EntryText style={styles.strong}>{bottomText}</EntryText> : null}
        <LoginLink orgLoginInfo={params.orgLoginInfo} />
        <Popups>
          <SearchOptionModal />
          <ConfirmGroupsModal buttonColor={buttonColor} />
        </Popups>
      </EntryFrame>
    </OrganizationSelectGroupStoreProvider>
  );
}

const Form = observer(function Form({ buttonColor }: { buttonColor?: string }) {
  const store = useOrganizationSelectGroupStore();
  return (
    <FormCard isOpen={false}>
      <LoadState load={store.load}>
        {store.labels.map((label, level) => (
          <DropDownButton key={level} label={label} level={level} />
        ))}
      </LoadState>
      <ErrorNote text={store.errorText} testID="groupsError" />
      <PendrixButton
        text={t('selectOrganization:button')}
        backgroundColor={buttonColor}
        testID="groupsContinueBtn"
        onPress={store.onPressContinue}
      />
    </FormCard>
  );
});

const DropDownButton = observer(function DropDownButton({ label, level }: { label: string; level: number }) {
  const store = useOrganizationSelectGroupStore();
  return (
    <SelectField
      label={label}
      accessibilityLabel={label}
      value={store.path[level]?.name}
      placeholder={t('OrganizationSelectGroup.choose')}
      disabled={!store.optionsOf(level)}
      testID={`groupLevel-${level}`}
      onPress={() => store.openLevel(level)}
    />
  );
});

const ConfirmGroupsModal = observer(function ConfirmGroupsModal({ buttonColor }: { buttonColor?: string }) {
  const store = useOrganizationSelectGroupStore();
  return (
    <SimpleModal
      isVisible={store.isPopupVisible}
      mainImage={<Illustration pictures={[thinkingFace, bustsInSilhouette]} size={104} />}
      title={t('confirmGroups:modal.title')}
      description={
        <ModalLines
          lines={['confirmGroups:modal.description', 'confirmGroups:modal.description1']}
          boldLine="confirmGroups:modal.description1"
        />
      }
      btnColor={buttonColor}
      okText={t('confirmGroups:modal.confirmButton')}
      testIdOkBtn="confirmGroupsBtn"
      isLoading={store.confirm.isRunning}
      onOkPress={store.confirm.run}
      cancelText={t('confirmGroups:modal.editButton')}
      onCancelPress={store.closePopup}
      onBackdropPress={store.closePopup}
    />
  );
});

const styles = StyleSheet.create({
  strong: { fontFamily: theme.fonts.semi },
});
