/*
 * Shows the popup of a partner's shopping day and then opens its coupons. The button and a tap
 * outside run the same `close`, which first has the popup cleared, then reports it to the server
 * as seen and goes to the coupon collection. When the home store holds no params for the event,
 * `Gone` is drawn instead, and the popup's flag is cleared through `onClose`.
 */
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import shoppingCart from 'fluentui-emoji/icons/flat/shopping-cart.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { httpCall } from '@/core/server/httpCall';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import flag from '@/resources/pictures/home/national-flag.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMed, TextRegular } from '@/ui/text/texts';
import { Gone } from '../popups/Gone';
import type { PopupProps } from '../popups/HomePopups';
import { useStoreHome } from '../store/useStoreHome';

const DUNMARO_COLLECTION_ID = 36;

function openCampaign(): void {
  // Untold, the server has the popup come back. Were the coupons to wait for its answer, the home's next popup would open first.
  httpCall('screens/home/saveUserSeenPopup', { type: 'DUNMARO_DAY' }).catch((error: unknown) =>
    logException(error, 'ModalDunmaro'),
  );
  // Runs whatever becomes of the report, as the `catch` above deals with a rejection on its own.
  navigate(routes.COUPON_TYPES, {
    couponTypesCollectionId: DUNMARO_COLLECTION_ID,
    origin: performanceDataForBusinessOrigins.HOME,
  });
}

function FlagTextRow() {
  // One element serves both sides of the title. React allows this, since each place gets its own
  // instance.
  const picture = <CommonImage source={flag} width={24} height={18} />;
  return (
    <View style={styles.flagRow}>
      {picture}
      <TextMed isCentered color={theme.text} style={styles.flagText}>
        {t('home:modalDunmaro.title2')}
      </TextMed>
      {picture}
    </View>
  );
}

/** Announces the partner's shopping day. However it is closed, it leads to the day's coupons. */
export const ModalDunmaro = observer(function ModalDunmaro({ onClose }: PopupProps) {
  // Only the presence of the params counts: no field of theirs is read, and the texts come from
  // the translations. The store is read inside an observer, so the popup renders again if the
  // params are replaced or removed.
  if (!useStoreHome().pendrixEventPopupsParams) return <Gone onClose={onClose} />;

  // The popup is cleared before the coupons open, so that it is not left standing over the next
  // screen.
  function close() {
    onClose();
    openCampaign();
  }

  return (
    <SimpleModal
      isVisible
      title={t('home:modalDunmaro.title1')}
      additionalTextLines={
        <>
          <FlagTextRow />
          <TextMed isCentered marginTop={8} color={theme.textMuted}>
            {t('home:modalDunmaro.description')}
          </TextMed>
          <TextRegular isCentered color={theme.textMuted}>
            {t('home:modalDunmaro.descriptionSmall')}
          </TextRegular>
          <TextMed isCentered marginTop={8} color={theme.text}>
            {t('home:modalDunmaro.bottomText')}
          </TextMed>
        </>
      }
      okText={t('home:modalDunmaro.buttonText')}
      testIdOkBtn="dunmaroOkBtn"
      onOkPress={close}
      onBackdropPress={close}
      bottomText={
        <ServedPicture
          isStandInSized
          name="dunmaroCampaign"
          standIn={
            <View style={styles.picture}>
              <CommonImage source={wrappedGift} width={52} height={52} />
              <CommonImage source={shoppingBags} width={88} height={88} />
              <CommonImage source={shoppingCart} width={52} height={52} />
            </View>
          }
        />
      }
    />
  );
});

/**
 * `flexShrink` on the text lets a long title wrap between the two flags. Without it, the text
 * could push the second flag out of the row.
 */
const styles = StyleSheet.create({
  flagRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flagText: { flexShrink: 1 },
  picture: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 16,
    marginTop: 8,
    padding: 16,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
});
