/*
 * Tells a group how many of its possible members are inactive, and lets the user act on it. The
 * same counted sentence appears in two places: above the list beside a scroll button, and as the
 * heading of the inactive rows above an invite button. Both exported components only pass counts
 * and presses along. The invite handler reads the root store itself when pressed, so it needs
 * nothing from the components around it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { withAppLink } from '@/core/links/getAppLink';
import { shareText } from '@/core/links/shareText';
import { getRootStore } from '@/core/rootStore';
import { getClientName } from '@/editions/appName';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Caption, Strong } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';

/**
 * These names double as the placeholder names handed to the translated texts, so renaming a field
 * here also means changing the texts.
 */
interface Props {
  notActiveMembersCount: number;
  possibleMembersCount: number;
}

/** How many of the group have not joined in yet. */
const NotActiveSentence = observer(function NotActiveSentence({
  isCentered,
  ...counts
}: Props & { isCentered?: boolean }) {
  const values = { ...counts, segmentName: getClientName() };
  // The same values go to both bold pieces, and each text picks the count it needs.
  const bold = (key: TextKey) => <Strong style={styles.count}>{t(key, values)}</Strong>;

  // Exactly one inactive member gets a whole sentence from a single text. Any other count, 0
  // included, is assembled from four pieces so that the two numbers can be bold, which fixes their
  // order in all languages.
  return (
    <Caption color={theme.text} isCentered={isCentered} style={styles.sentence}>
      {counts.notActiveMembersCount === 1 ? (
        t('corvenaOrg:competitions.myGroupModal.sentence.oneUserIsNotActive', values)
      ) : (
        <>
          {bold('corvenaOrg:competitions.myGroupModal.sentence.notActiveMembersCount')}
          {` ${t('corvenaOrg:competitions.myGroupModal.sentence.outOf')} `}
          {bold('corvenaOrg:competitions.myGroupModal.sentence.possibleMembersCount')}
          {` ${t('corvenaOrg:competitions.myGroupModal.sentence.end', values)}`}
        </>
      )}
    </Caption>
  );
});

/** Mentions the inactive members above the list, with a button that scrolls down to them. */
export function NotActiveSentenceAndScrollButton({ onPress, ...counts }: Props & { onPress: () => void }) {
  // The button is 32 high, and a hit slop of 6 above and below makes 44 to touch.
  return (
    <View style={styles.notice}>
      <NotActiveSentence {...counts} />
      <PendrixButton
        variant="outlined"
        text={t('corvenaOrg:competitions.myGroupModal.sentence.button')}
        testID="showInactive"
        hitSlop={6}
        onPress={onPress}
        textStyle={styles.count}
        style={styles.scrollButton}
      />
    </View>
  );
}

function inviteOthers() {
  const { segmentId, segment } = getRootStore().userInfoStore;
  // Sent before the share sheet is asked for, so it counts presses, including those that end
  // without sharing.
  sendAnalyticsEvent(analyticsEvents.COMPETITIONS_PRESSED_INVITE_OTHERS, { segmentId });
  // Stays undefined while the user has no segment, and the message is still built.
  const organizationCode = segment?.organizationCode;
  const message = withAppLink(
    t('corvenaOrg:competitions.myGroupModal.openShareTab:message', {
      segmentName: getClientName(),
      organizationCode,
    }),
  );
  // A rejected share is swallowed on purpose here: nothing waits for this promise, so it would
  // otherwise surface as an unhandled rejection.
  shareText({ message, title: t('corvenaOrg:competitions.myGroupModal.openShareTab') }).catch(() => undefined);
}

const ShareIcon = observer(function ShareIcon() {
  // The icon lies on a button, so its colour is worked out from the main colour to stay readable.
  const icon = <Icon name="share-social" size={18} color={readableOn(useMainColor())} />;
  return <ServedPicture name="shareCompetition" standIn={icon} width={18} />;
});

/** Heads the inactive members' rows, with a button that invites them. */
export function InviteInactive(counts: Props) {
  return (
    <View style={styles.invitation}>
      <ServedPicture name="inactiveMembersLine" standIn={<View style={styles.line} />} style={styles.lineRoom} />
      <NotActiveSentence {...counts} isCentered />
      <CorvenaOrgButton
        text={t('corvenaOrg:competitions.myGroupModal.shareButton.text')}
        smallImage={<ShareIcon />}
        onPress={inviteOthers}
        textStyle={styles.shareText}
        style={styles.shareButton}
      />
    </View>
  );
}

/**
 * The shrinking sentence wraps beside the scroll button instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  sentence: { flexShrink: 1, lineHeight: 19 },
  count: { fontSize: 14 },
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  scrollButton: { height: 32, minWidth: 56 },
  invitation: { gap: 10, paddingBottom: 14 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: theme.border },
  lineRoom: { width: '100%', height: 3, marginBottom: 10 },
  shareButton: { width: 200, height: 40 },
  shareText: { fontSize: 17 },
});
