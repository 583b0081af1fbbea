import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { DREXMOR_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import trainingsButton from '@/resources/pictures/home/trainings-button.svg';
import { Icon } from '@/ui/Icon';
import { useServedSource } from '@/ui/served/useServedSource';
import { useStoreHome } from '../store/useStoreHome';
import { HomeShortcut } from './HomeShortcut';
import { sendHomeClick } from './sendHomeClick';

export const TrainingsIcon = observer(function TrainingsIcon() {
  const { segment, trainingsHomeButtonImage: uri, pendrixSegmentFeatures } = useRootStore().userInfoStore;
  const ownPicture = useServedSource('trainingsHomeButton', trainingsButton);
  if (segment ? !uri : !pendrixSegmentFeatures?.trainings) return null;
  return (
    <HomeShortcut
      testID="trainingsIcon"
      picture={uri ? { uri } : ownPicture}
      label={t('home:shortcuts.trainings')}
      onPress={() => navigate(routes.TRAINING_OPTIONS)}
    />
  );
});

export const SelfRecordTrainingIcon = observer(function SelfRecordTrainingIcon() {
  if (!useStoreHome().isAllowedTrainings) return null;
  return (
    <HomeShortcut
      testID="selfRecordTrainingIcon"
      picture={images.trainingSelfRecordNewIcon}
      label={t('home:accessibility.selfRecordTraining.icon')}
      onPress={() => {
        sendAnalyticsEvent(analyticsEvents.SELF_RECORD_HOME_PENDRIX_CLICK);
        navigate(routes.TRAINING_SELF_RECORD_NEW);
      }}
    />
  );
});

/** Leads the members of an international organisation to their articles and videos. */
export const ContentWorldIcon = observer(function ContentWorldIcon() {
  const { segmentId, segmentFeatures } = useRootStore().userInfoStore;
  if (!segmentFeatures?.isGlobalSegment && segmentId !== DREXMOR_GLOBAL_SEGMENT_ID) return null;
  return (
    <HomeShortcut
      testID="contentWorldIcon"
      picture={globe}
      label={t('home:shortcuts.contentWorld')}
      onPress={() => navigate(routes.CONTENT_WORLD_GLOBAL, { segmentFeatures })}
    />
  );
});

export const ShortcutToQrScan = observer(function ShortcutToQrScan() {
  const isOffered = useRootStore().userInfoStore.activeSegmentFeatures?.isShowQRScannerIconOnHomeScreen;
  const picture = useServedSource('qrShortcut', undefined);
  if (!isOffered || !isCurrentVersionBiggerThan(nativeVersionGates.qrScanner)) return null;
  return (
    <HomeShortcut
      testID="shortcutToQrScan"
      picture={picture}
      label={t('home:shortcuts.scanAndEarn')}
      onPress={() => {
        sendHomeClick(analyticsEvents.QR_LOGO_HOME_CLICK);
        navigate(routes.SCAN_AND_EARN);
      }}
    >
      <Icon name="qr-code" size={28} color={theme.accentText} />
    </HomeShortcut>
  );
});
