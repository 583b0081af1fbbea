/*
 * Shows the coins and steps of the last deposit from the home's store, and sends each way out to
 * its chain in depositChains. The OK button, the share button, and the close icon with the
 * backdrop have a handler each, so a new way to close must call one of them too, or the popups
 * that follow would not get their turn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { formatCoins, formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { createText } from '@/ui/text/createText';
import { TextMed, TextRegular, TitleMed } from '@/ui/text/texts';
import { onCloseModalDeposit, onOkModalDeposit, onShareModalDeposit } from '../afterDeposit/depositChains';

const CoinText = createText({ fontFamily: FONT_RUBIK_MED, fontSize: 40, color: theme.text });

/**
 * The size doubles as the React key, so the sizes within one list must differ. The two lists
 * mirror each other, 16 then 24 and 24 then 16, which puts the larger stars next to the figure.
 */
function Stars({ sizes }: { sizes: number[] }) {
  return sizes.map((size) => <CommonImage key={size} source={images.star} width={size} height={size} />);
}

/** What a deposit earned. However it is closed, the popups that follow a deposit get their turn. */
export const ModalDeposit = observer(function ModalDeposit() {
  const rootStore = useRootStore();
  const { segmentId } = rootStore.userInfoStore;
  const { modalDepositCoins, modalDepositSteps, modalDepositSuccessMsg } = rootStore.screens.storeHome;
  // Formatted even when there are no coins yet, but drawn only under the undefined check below. A
  // deposit of 0 coins passes that check and is shown.
  const coins = formatCoins(modalDepositCoins);
  // An empty message falls back to the standard title as well as a missing one, because of the ||
  // operator.
  const title = modalDepositSuccessMsg || t('home:modalDeposit.title');
  // The stars go by the user's segment, while the share button below goes by the app type; the two
  // tests are separate and can give different answers.
  const hasStars = segmentId !== TUSLAN_APP_SEGMENT_ID;
  const close = () => onCloseModalDeposit(rootStore);

  // isVisible is constant, so the modal shows for as long as its parent keeps it mounted. The
  // cancel slot serves as the share button, and in the Tuslan app it gets no text.
  return (
    <PendrixCommonModal
      isVisible
      testID="modalDeposit"
      accessibilityLabel={title}
      okText={t('home:modalDeposit.commonButton2', null, segmentId)}
      testIdOkBtn="StepsConvertedOkBtn"
      onOkPress={() => onOkModalDeposit(rootStore)}
      cancelText={getAppType() === appTypes.TUSLAN ? undefined : t('home:modalDeposit.commonButton1', null, segmentId)}
      onCancelPress={() => onShareModalDeposit(rootStore)}
      onBackdropPress={close}
    >
      <CloseIconButton onPressClose={close} />
      <TitleMed style={styles.title}>{title}</TitleMed>
      <EditionPicture name="depositModalImg" style={styles.picture} />
      {modalDepositCoins !== undefined && (
        <>
          <TextMed color={theme.text}>{t('home:modalDeposit.textYouMade')}</TextMed>
          <View style={styles.coins}>
            {hasStars && <Stars sizes={[16, 24]} />}
            <CoinText style={styles.figure}>{coins}</CoinText>
            {hasStars && <Stars sizes={[24, 16]} />}
          </View>
          <TextMed color={theme.text}>{t('home:modalDeposit.textHealthCoins', { count: coins }, segmentId)}</TextMed>
          {modalDepositSteps !== undefined && (
            <TextMed isCentered color={theme.text}>
              {t('home:modalDeposit.textYouWalked', { modalDepositSteps: formatSteps(modalDepositSteps) })}
            </TextMed>
          )}
        </>
      )}
      <TextRegular isCentered marginTop={10} color={theme.textMuted}>
        {t('home:modalDeposit.bottomText')}
      </TextRegular>
    </PendrixCommonModal>
  );
});

const styles = StyleSheet.create({
  title: { marginHorizontal: 32 },
  picture: { marginVertical: 16 },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  figure: { marginHorizontal: 16 },
});
