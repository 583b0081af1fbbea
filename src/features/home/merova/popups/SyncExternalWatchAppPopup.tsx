/*
 * Reminds the user to open the watch maker's app and offers a link to it. The main button and the
 * backdrop both go through the store's `saveExternalWatchPopupParamsToDB`, while the link at the
 * bottom leads to the explanation inside the app. The checkbox shows and toggles a field of the
 * store, so the popup keeps no state of its own.
 */
import arrows from 'fluentui-emoji/icons/flat/counterclockwise-arrows-button.svg';
import watch from 'fluentui-emoji/icons/flat/watch.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { MEROVA_DARK_BLUE_2 } from '@/editions/colors';
import { CardLink, CardNote } from '@/features/health/cards/cardTexts';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { getExternalWatchApp } from '@/features/watches/externalApps';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Checkbox } from '@/ui/choices/Checkbox';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TextMedMerova } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';

/** Reminds the owner of a Xiaomi or a Polar watch to open its maker's app, through which its data arrives. */
export const SyncExternalWatchAppPopup = observer(function SyncExternalWatchAppPopup({ onClose }: PopupProps) {
  const store = useHomeMerovaStore();
  // `HomeScreenPopups` opens this only for `isXiaomi` or `isPolar`, so a false value here stands
  // for a Polar watch. Someone with both flags gets the Xiaomi app.
  const { appName, icon, storeUrl } = getExternalWatchApp(store.rootStore.userInfoStore.isXiaomi);

  // The saving is started but not awaited, so the link opens without waiting for it. `onClose` is
  // not called here; what becomes of the flag is up to the store's method.
  function openApp() {
    void store.saveExternalWatchPopupParamsToDB();
    void openLink(storeUrl);
  }

  // This way out lowers the flag through `onClose` and, unlike the other two, does not call
  // `saveExternalWatchPopupParamsToDB`.
  function explain() {
    navigate(routes.SYNC_WATCH);
    onClose();
  }

  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[watch, arrows]} size={112} />}
      title={t('HomeMerova:SyncExternalWatchAppPopup.title')}
      description={
        <TextMedMerova isCentered>
          {t('HomeMerova:SyncExternalWatchAppPopup.description.1')}{' '}
          {t('HomeMerova:SyncExternalWatchAppPopup.description.2')}
        </TextMedMerova>
      }
      additionalTextLines={<CardNote>{t('HomeMerova:SyncExternalWatchAppPopup.description.syncDelay')}</CardNote>}
      okText={t('HomeMerova:SyncExternalWatchAppPopup.ok.btn', { externalAppName: appName })}
      btnTrailing={<CommonImage source={icon} width={24} height={24} />}
      btnStyle={styles.button}
      testIdOkBtn="openWatchApp"
      onOkPress={openApp}
      onBackdropPress={store.saveExternalWatchPopupParamsToDB}
      bottomText={
        <View style={styles.footer}>
          <Checkbox
            value={store.isCheckedDoNotShowWatchSyncPopup}
            onPress={store.toggleDoNotShowWatchSyncPopup}
            borderColor={MEROVA_DARK_BLUE_2}
          >
            <TextMedMerova canShrink fontSize={15}>
              {t('HomeMerova:SyncExternalWatchAppPopup.checkbox.hide.popup')}
            </TextMedMerova>
          </Checkbox>
          <CardLink text={t('HomeMerova:SyncExternalWatchAppPopup.SyncWatch.link')} onPress={explain} />
        </View>
      }
    />
  );
});

/**
 * The fixed width leaves the button the same size whichever app name is put into its text.
 */
const styles = StyleSheet.create({
  button: { width: 280 },
  footer: { alignItems: 'center', gap: 10 },
});
