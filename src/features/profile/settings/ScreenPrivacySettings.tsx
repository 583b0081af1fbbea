import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { ChangingLanguageButtons, isLanguageOffered } from '@/features/login/merova/ChangingLanguageButtons';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { Card } from '@/ui/cards/Card';
import { ListRow } from '@/ui/lists/ListRow';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { ProfileFrame } from '../ProfileFrame';
import { DeleteAccountPopup } from './DeleteAccountPopup';
import { getLinks, getSwitches } from './rows';
import { SettingsCard } from './SettingsCard';

export const ScreenPrivacySettings = observer(function ScreenPrivacySettings() {
  const { userInfoStore, screens } = useRootStore();
  const store = screens.storePrivacySettings;
  const isMerova = userInfoStore.segmentId === MEROVA_SEGMENT_ID;
  const title = t('privacy:privacy.title');
  const topBar = byEdition({
    default: <TopBar isBack center={<HeadLine>{title}</HeadLine>} />,
    MEROVA: <TopBar isBack isMerova center={<HeadLine isMerova>{title}</HeadLine>} />,
    TUSLAN: <TransparentTopBar isBack center={<HeadLine>{title}</HeadLine>} />,
    CORVENA_ORG: <CorvenaOrgCommonTopBar isBack BodyText={title} />,
  });

  return (
    <ProfileFrame testID="settings" topBar={topBar}>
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
      <DeleteAccountPopup />
    </ProfileFrame>
  );
});

const styles = StyleSheet.create({
  language: { paddingHorizontal: 0, paddingVertical: 6 },
});
