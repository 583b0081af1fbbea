/*
 * Shows the invitation as a scrolling page, with a fixed bar of two answers below it and a popup
 * for a reserved place. Both buttons run store.answer, one with true and one with false, and the
 * store decides what follows. If it raises isModalReservedPlaceOpen, the observer draws again and
 * the popup appears; its button and its backdrop both lead to finish. The component keeps no state
 * of its own.
 */
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import rocket from 'fluentui-emoji/icons/flat/rocket.svg';
import runningShirt from 'fluentui-emoji/icons/flat/running-shirt.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import spiralCalendar from 'fluentui-emoji/icons/flat/spiral-calendar.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ruledRow } from '@/ui/lists/ruledRow';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Body, Caption, Heading, Strong } from '@/ui/text/typography';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

/**
 * Used by halves: 15 between the parts of the page and 15 under the header's content.
 */
const SPACING = 30;

/**
 * Holds text keys rather than texts, so that translation happens at each drawing and not once when
 * the module loads. The first key of a card is also its React key, so it must be unique in this
 * list.
 */
const CARDS: [image: number, text: TextKey, subText: TextKey][] = [
  [spiralCalendar, 'PendrixRunners:cards.trainings.text', 'PendrixRunners:cards.trainings.subText'],
  [personRunning, 'PendrixRunners:cards.level.text', 'PendrixRunners:cards.level.subText'],
  [sportsMedal, 'PendrixRunners:cards.goal.text', 'PendrixRunners:cards.goal.subText'],
];

/** The running club's invitation. */
export const ScreenPendrixRunners = observer(function ScreenPendrixRunners() {
  // The store hangs on the root store and not on this screen, so an answer under way goes on when
  // the user leaves. While either answer runs, the confirm button shows the loading state and the
  // cancel button is disabled, so the opposite answer cannot be pressed meanwhile.
  const store = useRootStore().screens.storePendrixRunners;
  return (
    <ScreenRoot>
      <TopBar isBack center={<HeadLine>{t('PendrixRunners:TopBar.title')}</HeadLine>} />
      <ScrollView contentContainerStyle={styles.page}>
        <Header />
        <Body isCentered>{t('PendrixRunners:subTitle')}</Body>
        <Illustration pictures={[rocket, runningShoe]} size={150} />
        <View style={styles.cards}>
          {CARDS.map(([image, text, subText]) => (
            <View key={text} accessible style={styles.card}>
              <CommonImage source={image} width={40} height={40} />
              <Caption isCentered>{t(text)}</Caption>
              <Strong isCentered>{t(subText)}</Strong>
            </View>
          ))}
        </View>
        <View style={styles.winnings}>
          <CommonImage source={runningShirt} width={44} height={44} />
          <Strong color={theme.success} style={styles.growing}>
            {t('PendrixRunners:whatYouWillWin')}
          </Strong>
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <PendrixButton
          isFinal
          text={t('PendrixRunners:confirm')}
          isLoading={store.answer.isRunning}
          onPress={() => store.answer.run(true)}
          style={styles.confirm}
          testID="joinRunners"
        />
        <PendrixButton
          isFinal
          variant="outlined"
          text={t('PendrixRunners:cancel')}
          disabled={store.answer.isRunning}
          onPress={() => store.answer.run(false)}
          style={styles.growing}
        />
      </View>
      <SimpleModal
        isVisible={store.isModalReservedPlaceOpen}
        mainImage={<Illustration pictures={[partyPopper, runningShoe]} />}
        title={t('PendrixRunners:modalReservedPlace.title')}
        description={t('PendrixRunners:modalReservedPlace.description')}
        okText={t('common:button.okButton')}
        onOkPress={store.finish}
        onBackdropPress={store.finish}
      />
    </ScreenRoot>
  );
});

/**
 * Takes no props and reads no store, so it can do without observer.
 */
function Header() {
  return (
    <View style={styles.header}>
      <CommonImage source={images.starsRight} width={24} height={24} />
      <CommonImage source={images.trophy} width={36} height={36} />
      <Heading role="heading">{t('PendrixRunners:Header.text')}</Heading>
      <CommonImage source={images.starsLeft} width={32} height={32} />
    </View>
  );
}

/**
 * With flexGrow the page fills the height even when its content is short, which gives space-evenly
 * room to spread; when the content is taller, the gap keeps the parts apart and the page scrolls.
 * The three cards share a row equally: on a width of 360, 320 remain inside the padding, and less
 * two gaps of 8 each card gets about 101. In the bar, 318 remain on that width, split 1.5 to 1
 * into about 191 for confirm and 127 for cancel.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', gap: SPACING / 2, padding: 20 },
  header: { ...ruledRow, justifyContent: 'center', gap: 8, paddingBottom: SPACING / 2 },
  cards: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 14,
    borderRadius: theme.radius.card,
    backgroundColor: theme.background,
  },
  winnings: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  bar: { flexDirection: 'row', gap: 10, padding: 16, borderTopWidth: 1, borderColor: theme.border },
  confirm: { flex: 1.5 },
  growing: { flex: 1 },
});
