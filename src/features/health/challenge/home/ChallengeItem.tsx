/*
 * Puts together the home's card for a challenge: heading, sentence, crowd, locked coupon and
 * button, inside a tracker that watches it on the screen. The data comes from the home store, and
 * the card is there only while a challenge exists and is offered or running. The tracker writes
 * the card's position back into the store and reports when the card comes wholly into view. A
 * press on the coupon opens the welcome through the store, while joining and showing progress are
 * left to the button.
 */
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextSmallMerova, TitleMedMerova } from '@/ui/text/texts';
import { useHomeMerovaStore } from '../../store/HomeMerovaStore';
import { GoldBackground } from '../GoldBackground';
import { CouponImageAndLock } from '../LockedCoupon';
import { Question } from '../Question';
import { challengeStatuses } from '../records';
import { Sentence } from '../Sentence';
import { ChallengeButton } from './ChallengeButton';
import { CouponNameAndCost } from './CouponNameAndCost';
import { VisibilityTracker } from './VisibilityTracker';

/** A smaller crowd would not tempt anyone. */
const MIN_PARTICIPANTS_SHOWN = 51;

/** The home's card of the challenge that is offered or running. */
export const ChallengeItem = observer(function ChallengeItem() {
  const store = useHomeMerovaStore();
  // The reward comes from two places: the name and the coins from the store's couponDetails, the
  // picture from the challenge's extra data. A change to one does not reach the other.
  const { challenge, challengeStatus, challengeId, challengeDefinition, couponDetails } = store;
  const isOpen = challengeStatus === challengeStatuses.PENDING || challengeStatus === challengeStatuses.PROGRESS;
  // Both tests are needed, as the status and the challenge are separate optional fields. Returning
  // here also unmounts the tracker, so no position or impression is reported for a card that is
  // not shown.
  if (!challenge || !isOpen) return null;
  const { extra } = challenge;

  // The tracker calls this only when visibility flips, and just the turn to visible is sent.
  // Scrolling the card away and back therefore counts as a second impression.
  function reportImpression(isVisible: boolean) {
    const { userId } = store.rootStore.userInfoStore;
    if (isVisible)
      sendAnalyticsEvent(analyticsEvents.CHALLENGE_FEED_IMPRESSION, { userId, challengeStatus, challengeId });
  }

  // In the sentence, goalType and level come after the spread, so the values from the extra data
  // win over any in the definition, even when they are undefined.
  return (
    <VisibilityTracker testID="challengeItem" onChange={reportImpression} onPosition={store.setChallengeItemPositionY}>
      <GoldBackground served="challengeItem" style={styles.frame}>
        <Card style={styles.card}>
          <QuestionAndLockRow />
          <Sentence {...challengeDefinition} goalType={extra?.goalType} level={extra?.level} fontSize={15} />
          <Participants count={extra?.numberOfParticipants} />
          <PlatformTouchable
            aria-label={t('MerovaChallengeItem:coupon.accessibility')}
            testID="challengeLockedCoupon"
            onPress={store.showWelcomeToChallenge}
          >
            <CouponImageAndLock uri={extra?.couponDetails?.merovaSmallImage} height={124} isOnCard />
          </PlatformTouchable>
          <CouponNameAndCost couponName={couponDetails?.couponName} coins={couponDetails?.coins} />
          <ChallengeButton />
        </Card>
      </GoldBackground>
    </VisibilityTracker>
  );
});

/**
 * The label takes all the free width, which keeps the lock at the start of the row and the help
 * button at its end.
 */
function QuestionAndLockRow() {
  return (
    <View style={[styles.row, styles.heading]}>
      <ServedPicture name="challengeSmallLock" width={28} standIn={locked} />
      <View style={styles.label}>
        <TitleMedMerova role="heading" fontSize={16} textAlign="start">
          {t('MerovaChallengeItem:label.locker')}
        </TitleMedMerova>
        <TextSmallMerova color={theme.textMuted}>{t('MerovaChallengeItem:label.locker.secondLine')}</TextSmallMerova>
      </View>
      <Question from="feed" />
    </View>
  );
}

function Participants({ count = 0 }: { count: number | undefined }) {
  // A missing count becomes 0 and hides the row. The limit itself is shown: 50 participants give
  // nothing, 51 give the row.
  if (count < MIN_PARTICIPANTS_SHOWN) return null;
  return (
    <View style={styles.row}>
      <View style={styles.people}>
        <ServedPicture
          name="challengeFriends"
          width={26}
          standIn={<Icon name="people" size={20} color={theme.accentText} />}
        />
      </View>
      <TextSmallMerova fontSize={13} color={theme.textMuted} style={styles.label}>
        {`${formatWithCommas(count)} ${t('MerovaChallengeItem:label.friends', { count })}`}
      </TextSmallMerova>
    </View>
  );
}

/**
 * The frame's radius is theme.radius.card plus its own padding of 10, so its curve runs parallel
 * to a card corner of that radius and the gold rim keeps an even width.
 */
const styles = StyleSheet.create({
  frame: { padding: 10, borderRadius: theme.radius.card + 10 },
  card: { gap: 12, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  heading: { paddingBottom: 12, borderBottomWidth: 1, borderColor: theme.border },
  label: { flex: 1 },
  people: { width: 30, alignItems: 'center' },
});
