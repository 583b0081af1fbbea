import tickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { DARK_GREEN, RED } from '@/editions/colors';
import { getCoin } from '@/editions/pictures/coins';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { Illustration } from '@/ui/images/Illustration';
import { Base } from '@/ui/layout/Base';
import { LoadState } from '@/ui/states/LoadState';
import { TextBig, TextMed } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { ParticipationStoreProvider, useParticipationStore } from './StorePublicEventParticipationConfirmation';

export function ScreenEventParticipationConfirmation({ params }: ScreenProps<'EVENT_PARTICIPATION_CONFIRMATION'>) {
  return (
    <ParticipationStoreProvider publicEventId={params.publicEventId}>
      <Page />
    </ParticipationStoreProvider>
  );
}

const Page = observer(function Page() {
  const { load, isConfirmed } = useParticipationStore();
  useAnnouncement(isConfirmed ? t('EventParticipationConfirmation.successText') : null);
  return (
    <Base>
      <CrossPlatformStatusBar />
      <TopBar isBack isWiderCenter center={<HeadLine>{load.data?.title}</HeadLine>} />
      <LoadState load={load}>
        <FormScroll contentContainerStyle={styles.body}>
          <Illustration pictures={[isConfirmed ? partyPopper : tickets, getCoin()]} size={150} style={styles.picture} />
          {isConfirmed ? (
            <>
              <TextBig role="alert" aria-live="polite" isCentered color={DARK_GREEN} testID="participationSuccess">
                {t('EventParticipationConfirmation.successText')}
              </TextBig>
              <PendrixButton text={t('EventParticipationConfirmation.backToEvent')} onPress={goBack} />
            </>
          ) : (
            <Form />
          )}
        </FormScroll>
      </LoadState>
    </Base>
  );
});

const Form = observer(function Form() {
  const store = useParticipationStore();
  const { load, confirmParticipation } = store;
  useAnnouncement(store.errorText);
  return (
    <>
      <TextMed isCentered color={theme.text}>
        {load.data?.description}
      </TextMed>
      <View>
        <PendrixTextInput
          label={load.data?.questionPlaceholder}
          value={store.participationIdentifier}
          disabled={confirmParticipation.isRunning}
          onChangeText={store.setParticipationIdentifier}
          onSubmitEditing={() => void confirmParticipation.run()}
          autoCapitalize="none"
          autoCorrect={false}
          testID="participationIdentifier"
        />
        <TextMed aria-live="polite" isCentered color={RED} style={styles.error} testID="participationError">
          {store.errorText}
        </TextMed>
        <PendrixButton
          text={t('EventParticipationConfirmation.btnText')}
          isLoading={confirmParticipation.isRunning}
          onPress={confirmParticipation.run}
          testID="confirmParticipation"
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  body: { gap: 20, padding: 20 },
  picture: { alignSelf: 'center' },
  error: { minHeight: 50, paddingTop: 6, paddingBottom: 14 },
});
