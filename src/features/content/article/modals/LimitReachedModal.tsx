/*
 * Tells the user that the limit on quizzes is reached. The store sets isLimitReachedModalVisible
 * when its check refuses, and each way of closing goes through closeModals, which resets that
 * flag. The extra close icon appears only where the edition has no close button of its own.
 */
import books from 'fluentui-emoji/icons/flat/books.svg';
import calendar from 'fluentui-emoji/icons/flat/spiral-calendar.svg';
import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton, hasEditionCloseButton } from '@/ui/modals/closeButtons';
import { Description } from '@/ui/modals/Description';
import { SimpleModal } from '@/ui/modals/SimpleModal';

/** Says that the user may begin no more article quizzes for now. */
export const LimitReachedModal = observer(function LimitReachedModal() {
  // closeModals can be taken off the store and passed on as a plain function because the store
  // binds its actions.
  const { isLimitReachedModalVisible, closeModals } = useRootStore().uiStore.uiStoreArticle;
  // This goes by the app type, whereas the store exempts members by their segment.
  if (getAppType() === appTypes.MEROVA) return null;
  return (
    <SimpleModal
      isVisible={isLimitReachedModalVisible}
      mainImage={<Illustration pictures={[books, calendar]} />}
      title={t('content:limitModal.title')}
      description={t('Articles:limitModal.text.p1')}
      additionalTextLines={<Description description={t('Articles:limitModal.text.p2')} />}
      bottomText={!hasEditionCloseButton() && <CloseIconButton onPressClose={closeModals} />}
      okText={t('TrainingSelfRecordNew:MaxRecordingsPopup.button')}
      testIdOkBtn="ModalArticlesLimitOkBtn"
      onOkPress={closeModals}
      onBackdropPress={closeModals}
    />
  );
});
