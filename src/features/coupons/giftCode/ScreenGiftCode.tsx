/*
 * Lays out the gift code screen and provides the store that its parts share. CodeForm writes the
 * typed code to that store and starts sending; the outcome comes back as an error under the input,
 * an error modal or the gift popup. The wording and pictures depend on the user's segment and on
 * the organisation check. Heading and CodeForm are observers, so they follow the stores without
 * the whole screen rendering again.
 */
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Popups } from '@/ui/overlay/Popups';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { useMainColor } from '@/ui/useMainColor';
import { getGiftCodeLook } from './giftCodeLook';
import { GiftCodePopup, ModalGiftCodeErrors } from './GiftCodeModals';
import { GiftPicture } from './GiftPicture';
import { GiftCodeStoreProvider, useGiftCodeStore } from './StoreGiftCode';

/** Where the user types a gift code, or the code of the friend who invited them. */
export function ScreenGiftCode() {
  // The form and both popups must stay inside the provider, since they find the store through
  // useGiftCodeStore. This component renders the provider, so it can't read that store itself.
  return (
    <GiftCodeStoreProvider>
      <ScreenRoot testID="giftCodeScreen">
        <ScreenTopBar
          title={t('more:giftCodeScreen.topBar')}
          image={
            <ServedPicture
              name="giftCodeTopBar"
              width={28}
              standIn={<CommonImage source={wrappedGift} width={28} height={28} />}
            />
          }
        />
        <FormScroll contentContainerStyle={styles.content}>
          <Heading />
          <CodeForm />
        </FormScroll>
        <Popups>
          <ModalGiftCodeErrors />
          <GiftCodePopup />
        </Popups>
      </ScreenRoot>
    </GiftCodeStoreProvider>
  );
}

/**
 * Takes a single string, so callers that want two lines join them with a line break.
 */
function Headline({ children }: { children: string }) {
  return (
    <TitleBig role="heading" isCentered fontSize={22} color={theme.text}>
      {children}
    </TitleBig>
  );
}

/**
 * Takes its picture, label and title choice from the look of the user's segment. The wrapper makes
 * the picture one labelled image for screen readers, whichever way GiftPicture draws it.
 */
const Heading = observer(function Heading() {
  const { segmentId } = useRootStore().userInfoStore;
  const { giftCodeImg, pictureLabel, hasTitle } = getGiftCodeLook(segmentId);
  return (
    <View style={styles.heading}>
      {getIsCorvenaOrg() && (
        <Headline>{`${t('more:giftCodeScreen:corvenaOrg.text1')}\n${t('more:giftCodeScreen:corvenaOrg.text2')}`}</Headline>
      )}
      <View accessible role="img" aria-label={t(pictureLabel)}>
        <GiftPicture name="giftCode" picture={giftCodeImg} size={170} />
      </View>
      {hasTitle && <Headline>{t('more:giftCodeScreen.TextBig')}</Headline>}
      <TextMed isCentered fontSize={17} color={theme.text}>
        {getIsCorvenaOrg()
          ? t('more:giftCodeScreen.CorvenaOrg.TextBig')
          : t('more:giftCodeScreen.TextBig2', null, segmentId)}
      </TextMed>
    </View>
  );
});

/**
 * The send key of the keyboard and the button start the same send.run, so the button shows the
 * loading state for both.
 */
const CodeForm = observer(function CodeForm() {
  const { giftCode, inputError, send, setGiftCode } = useGiftCodeStore();
  const mainColor = useMainColor();
  // The look's input props are spread before most of the others, so label, placeholder, value and
  // handlers set below win over them; only testID could be replaced by the look.
  const { input } = getGiftCodeLook(useRootStore().userInfoStore.segmentId);
  // The usual placeholder text becomes the field's label for the organisation, which has a
  // placeholder of its own. Elsewhere label is false and the text stays in the placeholder.
  const name = t('more:giftCodeScreen.inputText.placeholder');
  return (
    <>
      <PendrixTextInput
        testID="giftCodeInput"
        {...input}
        label={getIsCorvenaOrg() && name}
        placeholder={getIsCorvenaOrg() ? t('more:giftCodeScreen.corvenaOrg.placeholder') : name}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="send"
        fontSize={20}
        value={giftCode}
        errorText={inputError}
        onChangeText={setGiftCode}
        onSubmitEditing={() => void send.run()}
      />
      <ClearOfToasts>
        <PendrixButton
          testID="sendGiftCode"
          text={t(getIsCorvenaOrg() ? 'more:giftCodeScreen.corvenaOrg.Button' : 'more:giftCodeScreen.Button')}
          backgroundColor={mainColor}
          isLoading={send.isRunning}
          onPress={send.run}
        />
      </ClearOfToasts>
    </>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24 },
  heading: { alignItems: 'center', gap: 14, marginTop: 16, marginBottom: 10 },
});
