/*
 * Announces a win in a popup and then shows the coins it brought. Both parts read the same
 * CompetitionWin from the root store. The popup's button runs colseWinnerPopup, and if that
 * settles a prize of coins it raises shouldGetCoinsReward. CoinsReward then mounts FlyingReward,
 * whose timer calls endCoinsReward and so takes it off the screen again.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Animation } from '@/platform/animation';
import flyingCoins from '@/resources/animations/flyingCoins.json';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { Modal } from '@/ui/modals/Modal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { Body, Heading, Strong } from '@/ui/text/typography';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { Confetti } from '../Confetti';
import { PrizeImageSelfService } from '../description/prizes';
import { Stand } from '../podium/Stand';
import { defaultStand } from '../podium/stands';
import type { CompetitionWin } from './CompetitionWin';
import { getPopupContent } from './getPopupContent';

/**
 * How long the coins stay on the screen. The win's isBeingPaid holds for the same time, since it
 * stays true until endCoinsReward.
 */
const REWARD_MS = 3000;

/** Tells the user of their win, and only its button closes it. */
export const WinnerCompetitionPopup = observer(function WinnerCompetitionPopup() {
  const { win } = useRootStore().sharedHomeCorvenaOrg;
  const { competitionUserWon } = win.news;
  // Hiding the popup clears only its flag and leaves the news, so the modal still has its words
  // when it is told to close. This return covers a load that brought no win.
  if (!competitionUserWon) return null;
  const content = getPopupContent(competitionUserWon, win.rootStore.userInfoStore.isSelfServiceSegment);

  return (
    <Modal
      isVisible={win.isCompetitionWinnerPopupVisible}
      accessibilityLabel={content.title}
      testID="winnerPopup"
      style={styles.popup}
    >
      <Confetti />
      <Heading role="heading" isCentered>
        {content.title}
      </Heading>
      <ServedPicture name="competitionWon" standIn={<WonPodium />} width={130} style={styles.podium} />
      <View>
        {!!content.placeText && <Strong isCentered>{content.placeText}</Strong>}
        {!!content.prizeText && <Body isCentered>{content.prizeText}</Body>}
      </View>
      <CorvenaOrgButton
        text={content.buttonText}
        testID="winnerPopupButton"
        isFinal
        onPress={win.colseWinnerPopup.run}
      />
    </Modal>
  );
});

/**
 * Takes the place of the served picture. Only the first place gets the trophy; for the others
 * renderPlace gives false, which React draws as nothing.
 */
const WonPodium = () => (
  <Stand
    source={defaultStand}
    width={210}
    renderPlace={(place) => place === 1 && <CommonImage source={images.trophy} width={72} height={72} />}
  />
);

/** A prize of coins flies over the screen that announced it. */
export const CoinsReward = observer(function CoinsReward() {
  const { win } = useRootStore().sharedHomeCorvenaOrg;
  const isParentInView = useIsFocused();
  // The coins wait until their screen is in focus. Leaving it halfway unmounts FlyingReward and
  // clears its timer while the flag stays up, so on return the animation, the sound and the three
  // seconds start afresh.
  return win.shouldGetCoinsReward && isParentInView && <FlyingReward win={win} />;
});

/**
 * Not an observer, so it reads the amount when it is rendered. That is enough because showCoins
 * sets the amount before it raises the flag that mounts this.
 */
function FlyingReward({ win }: { win: CompetitionWin }) {
  const count = formatWithCommas(win.coinsRewardAmount);
  useAnnouncement(`+${count} ${t('corvenaOrgHome:stepsConversion.earned', { count })}`);
  // Runs once for each mount, as win stays the same object. The sound setting is read inside the
  // effect and is no dependency, so switching the sound during the flight does not play the coins
  // again.
  useEffect(() => {
    SoundPlayer.PlayCoins(win.rootStore.userInfoStore.isSoundOff);
    // The action can be handed over bare because CompetitionWin binds its methods.
    const timer = setTimeout(win.endCoinsReward, REWARD_MS);
    return () => clearTimeout(timer);
  }, [win]);

  return (
    <View testID="coinsReward" aria-live="polite" style={styles.reward}>
      <Animation source={flyingCoins} style={StyleSheet.absoluteFill} />
      <Card style={styles.amount}>
        <PrizeImageSelfService healthCoinsRewardAmount={win.coinsRewardAmount} />
      </Card>
    </View>
  );
}

/**
 * The reward covers its whole parent, and pointerEvents 'none' lets touches through to the screen
 * beneath while the coins fly.
 */
const styles = StyleSheet.create({
  popup: { gap: 16, paddingTop: 30, paddingBottom: 25, overflow: 'hidden' },
  podium: { alignSelf: 'center' },
  reward: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  amount: { paddingHorizontal: 28, boxShadow: theme.shadow.raised },
});
