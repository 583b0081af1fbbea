/*
 * Shows a welcome popup filled from the running groups store: the group's info gives the picture,
 * the name and the schedule from which the first training is taken. The store's flag decides
 * whether it is visible, and the OK button calls the store to close it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_RUNNING_GROUP_LIGHT_PURPLE } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Body } from '@/ui/text/typography';
import { useRunningGroupsStore } from './StoreRunningGroups';
import { getFirstTraining } from './trainingTexts';

/** Welcomes the user to the group that they have just paid for. */
export const ModalAfterRegisterGroup = observer(function ModalAfterRegisterGroup() {
  const store = useRunningGroupsStore();
  // Without the group's info the popup is not mounted at all, even if its flag is set. The check
  // stands after the hook, so that the hook runs on every drawing.
  if (!store.mainRunningGroupInfo) return null;

  const { groupName, image, schedule } = store.mainRunningGroupInfo;
  // The training object serves whole as the parameters of the description. When it has no time the
  // description is left out, rather than shown with a gap in the sentence.
  const training = getFirstTraining(schedule);
  return (
    <SimpleModal
      isNotAllowdToCloseThePopUp
      isVisible={store.isVisibleModalAfterRegisterGroup}
      mainImage={<ImageWithCache uri={image} style={styles.picture} />}
      title={t('RunningGroups:successRegisteredModal.title', { groupName })}
      description={training.time && t('RunningGroups:successRegisteredModal.description', training)}
      bottomComponent={
        <View style={styles.tip}>
          <CommonImage source={images.groupRun} width={36} height={41} />
          <Body style={styles.tipText}>{t('RunningGroups:successRegisteredModal.bottomText')}</Body>
        </View>
      }
      okText={t('RunningGroups:successRegisteredModal.buttonOkText')}
      btnColor={HALVREN_RUNNING_GROUP_LIGHT_PURPLE}
      onOkPress={store.closeModalAfterRegisterGroup}
      testIdOkBtn="welcomeOk"
    />
  );
});

/**
 * The tip stretches across the popup however its parent aligns children, and its text takes the
 * width left beside the picture, so that it wraps there.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 170, borderRadius: theme.radius.card },
  tip: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  tipText: { flex: 1 },
});
