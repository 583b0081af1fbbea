/*
 * Lays out the privacy settings as a card of switches followed by a card of links, both built from
 * one store. Users of the Merova segment also get a button that leads home and, if languages are
 * offered, a card to choose one. The delete popup stays mounted at the end and decides from the
 * store whether it is visible.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { ChangingLanguageButtons, isLanguageOffered } from '@/features/login/merova/ChangingLanguageButtons';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { Card } from '@/ui/cards/Card';
import { ListRow } from '@/ui/lists/ListRow';
import { Popups } from '@/ui/overlay/Popups';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { ProfileFrame } from '../ProfileFrame';
import { DeleteAccountPopup } from './DeleteAccountPopup';
import { getLinks, getSwitches } from './rows';
import { SettingsCard } from './SettingsCard';

export const ScreenPrivacySettings = observer(function ScreenPrivacySettings() {
  const { userInfoStore, screens } = useRootStore();
  // The popup reads this same store from the root store, which is why it needs no props here.
  const store = screens.storePrivacySettings;
  // Goes by the user's segment, read while rendering, so the extras follow if the observed segment
  // changes.
  const isMerova = userInfoStore.segmentId === MEROVA_SEGMENT_ID;

  return (
    <ProfileFrame testID="settings" topBar={<ScreenTopBar title={t('privacy:privacy.title')} />}>
      <SettingsCard rows={getSwitches(store)} />
      {isMerova && isLanguageOffered() && (
        <Card style={styles.language}>
          <ListRow
            title={t('privacy:privacy.language')}
            trailing={<ChangingLanguageButtons onChoose={store.changeLanguage.run} />}
          />
        </Card>
      )}
      <SettingsCard rows={getLinks(store)} />
      {isMerova && (
        <ContinueButtonMerova
          text={t('privacy:privacy.saveButton')}
          testID="settings-save"
          onPress={navigateToHomeNew}
        />
      )}
      <Popups>
        <DeleteAccountPopup />
      </Popups>
    </ProfileFrame>
  );
});

const styles = StyleSheet.create({
  language: { paddingHorizontal: 0, paddingVertical: 6 },
});
