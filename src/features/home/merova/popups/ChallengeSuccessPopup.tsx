/*
 * Shows the popup for a won challenge, in which a closed lock opens after a second and confetti
 * follows later, each with its sound. Two useCue timers, both counted from mounting, drive these
 * changes. The main button closes the popup and opens the unlocked coupon, the backdrop only
 * closes it, and a link shares a picture that is rendered out of sight.
 */
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import unlocked from 'fluentui-emoji/icons/flat/unlocked.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { DAY_FULL_DATE_SLASH } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { YELLOW_SAND } from '@/editions/colors';
import { CardLink, CardNote, CardStrong } from '@/features/health/cards/cardTexts';
import { PopupBackground } from '@/features/health/goals/PopupBackground';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { shareView } from '@/ui/sharing/shareView';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { TextMedMerova } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';
import { SharePicture } from '../../sharePreview/SharePicture';
import { UnseenPicture } from '../../sharePreview/UnseenPicture';

const LOCK_OPENS_MS = 1000;
/**
 * Counted from mounting like the lock's delay, so the confetti starts four seconds after the lock
 * opens.
 */
const CONFETTI_MS = 5000;

/** Turns true, with a sound, some time after mounting. Closing the popup calls it off. */
function useCue(delay: number, playSound: () => void): boolean {
  const [isDue, setIsDue] = useState(false);
  // The playSound function must stay the same between renders. An arrow written in the call would
  // be new each time, so the render that follows setIsDue would start the timer again and repeat
  // the sound.
  useEffect(() => {
    const timer = setTimeout(() => {
      setIsDue(true);
      playSound();
    }, delay);
    // Clears the timer on unmount, so no sound plays after the popup has gone.
    return () => clearTimeout(timer);
  }, [delay, playSound]);
  return isDue;
}

/** Celebrates a won challenge, and leads to the coupon that it unlocked. */
export const ChallengeSuccessPopup = observer(function ChallengeSuccessPopup({ onClose }: PopupProps) {
  const { challengeCouponName, challengeLastDateToPurchaseCoupon: lastDate, coupons } = useHomeMerovaStore();
  // Points at the unseen SharePicture, so sharing takes that picture and not the popup itself.
  const picture = useRef<ViewInstance>(null);
  // The sound functions are handed over without their object and called plainly, so they can't
  // depend on "this".
  const isLockOpen = useCue(LOCK_OPENS_MS, SoundPlayer.PlayOpenlock);
  const isConfettiOn = useCue(CONFETTI_MS, SoundPlayer.PlayConffeti);

  // Closes first, so that the popup does not stay over the coupon's screen. The coupons were read
  // during rendering, so closing does not change the list searched here.
  function openReward() {
    onClose();
    // Only coupons with a challenge id count as rewards, so an ordinary coupon with the same title
    // is never chosen.
    const rewards = coupons.filter(({ challengeId }) => challengeId);
    // The store gives the won coupon by title, not by id. With rewards A and B and the name B, B
    // opens, and if no title matches, A opens as the first.
    const reward = rewards.find(({ couponTitle }) => couponTitle === challengeCouponName) ?? rewards[0];
    // Without any reward in the list the button just closes the popup.
    if (reward)
      navigate(routes.COUPON_INFO_NEW, { couponTypeId: reward.couponTypeId, challengeId: reward.challengeId });
  }

  // The share picture is mounted along with the popup, so it is already there when the link is
  // pressed. The lock's test id changes together with its picture, which lets a test wait for the
  // opening. Without a last purchase date its note is left out.
  return (
    <SimpleModal
      isVisible
      backgroundImage={
        <>
          <ServedPicture
            isStandInSized
            name="challengeWonGround"
            standIn={<PopupBackground color={YELLOW_SAND} />}
            style={styles.ground}
          />
          {isConfettiOn && <Animation source={confetti} loop={false} resizeMode="cover" style={styles.confetti} />}
          <UnseenPicture ref={picture}>
            <SharePicture
              pictures={[sportsMedal, unlocked, partyPopper]}
              title="HomeMerova:ChallengeSuccessPopup.picture.title"
              text="HomeMerova:ChallengeSuccessPopup.picture.text"
            />
          </UnseenPicture>
        </>
      }
      mainImage={
        <View testID={isLockOpen ? 'lockOpen' : 'lockClosed'}>
          <ServedPicture
            isStandInSized
            name={isLockOpen ? 'challengeLockOpen' : 'challengeLockClosed'}
            standIn={<Illustration pictures={[isLockOpen ? unlocked : locked, wrappedGift]} />}
          />
        </View>
      }
      title={t('HomeMerova:ChallengeSuccessPopup.title')}
      description={<TextMedMerova isCentered>{t('HomeMerova:ChallengeSuccessPopup.description')}</TextMedMerova>}
      additionalTextLines={
        <>
          <CardStrong>{challengeCouponName}</CardStrong>
          {lastDate ? (
            <CardNote>
              {t('HomeMerova:ChallengeSuccessPopup.lastDate', { date: formatDate(lastDate, DAY_FULL_DATE_SLASH) })}
            </CardNote>
          ) : null}
        </>
      }
      okText={t('HomeMerova:ChallengeSuccessPopup.button')}
      testIdOkBtn="challengeSuccessOk"
      onOkPress={openReward}
      onBackdropPress={onClose}
      bottomText={
        <CardLink role="button" text={t('HomeMerova:ChallengeSuccessPopup.share')} onPress={() => shareView(picture)} />
      }
    />
  );
});

/**
 * Both layers are absolute and don't affect the popup's size. The confetti fills its parent and
 * comes after the ground, so it is drawn over it.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, alignSelf: 'center' },
  confetti: { position: 'absolute', inset: 0, opacity: 0.9 },
});
