/*
 * Holds the smaller sections of the community tab, each of them a titled card that leads to a
 * fuller screen. Most take the tab's data as props and return null when the field they depend on
 * is missing, so the page can list them without conditions. Activity and RunningClub also read the
 * user's info store and are observers for that reason. Referrals has no such check and leaves it
 * to its caller.
 */
import heartHands from 'fluentui-emoji/icons/flat/heart-hands-default.svg';
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import newspaper from 'fluentui-emoji/icons/flat/newspaper.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate, inUserZone } from '@/core/format/dates';
import { formatSteps, formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { CoinImage } from '@/ui/images/CoinImage';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Siblings } from '@/ui/states/Boundary';
import { Body, Caption, Figure } from '@/ui/text/typography';
import type { CommunityData } from './contract';
import { Section } from './Section';

export const Activity = observer(function Activity({ topEvents }: CommunityData) {
  // The store is read before the early return, because hooks have to run in the same order on
  // every render.
  const { segmentId, isNotShowAllEvents } = useRootStore().userInfoStore;
  if (!topEvents?.length || isNotShowAllEvents) return null;
  // A user without a segment, where `segmentId` is null, opens the list with `isAllPendrix` set to
  // true. The events carry no id, so their position is the key.
  return (
    <Section
      image={megaphone}
      title={t('Community:sections.activity.title')}
      onPress={() => navigate(routes.EVENTS_LIST, { groupId: null, segmentId, isAllPendrix: segmentId === null })}
    >
      <Siblings subject={topEvents}>
        {topEvents.map(({ name, createdAt, action }, index) => (
          <View key={index} testID="activityLine" style={styles.row}>
            <Caption style={styles.hour}>{formatDate(inUserZone(createdAt), DATE_FORMAT_HOUR)}</Caption>
            <Caption writtenAs="name" numberOfLines={1} color={theme.text} style={styles.name}>
              {name}
            </Caption>
            <Caption numberOfLines={1} style={styles.growing}>
              {action}
            </Caption>
          </View>
        ))}
      </Siblings>
    </Section>
  );
});

/**
 * The name decides whether there is a fundraiser at all, and the sums may still be missing.
 */
export function Fundraiser(data: CommunityData) {
  // With no sum raised yet the bar reads "₪0". The default applies to undefined and not to null.
  const { fundraiserName, fundraiserPercentage, fundraiserCurrShekels = 0, fundraiserGoalShekels } = data;
  if (!fundraiserName) return null;
  // The bar's percentage is the served one and is not worked out from the two sums, so the bar and
  // the amount written on it agree as far as the server's values do. A goal that is missing or 0
  // drops the line below the bar.
  return (
    <Section
      image={heartHands}
      title={t('Community:sections.fundraiser.title')}
      onPress={() => navigate(routes.DONATION_NEW)}
      testID="communityFundraiser"
    >
      <Body>{fundraiserName}</Body>
      <ProgressBar
        percentage={fundraiserPercentage}
        color={theme.highlight}
        style={styles.track}
        overlayStyle={styles.centered}
      >
        <Figure style={styles.raised}>{`₪${formatWithCommas(fundraiserCurrShekels)}`}</Figure>
      </ProgressBar>
      {!!fundraiserGoalShekels && (
        <Caption>{t('Community:sections.fundraiser.goal', { goal: formatWithCommas(fundraiserGoalShekels) })}</Caption>
      )}
    </Section>
  );
}

/**
 * A leader without a step count is still shown, with 0 steps. The press passes no group id, unlike
 * the one on a competition's group in MyGroups, which opens the same route.
 */
export function DailyLeader({ dailyLeaderName, dailyLeaderSteps }: CommunityData) {
  if (!dailyLeaderName) return null;
  return (
    <Section
      image={images.trophy}
      title={t('Community:sections.leader.title')}
      onPress={() => navigate(routes.GROUPS_SEGMENT)}
      testID="communityLeader"
    >
      <View style={styles.row}>
        <Body writtenAs="name" style={styles.growing}>
          {dailyLeaderName}
        </Body>
        <Figure>{t('Groups:steps', { steps: formatSteps(dailyLeaderSteps ?? 0) })}</Figure>
      </View>
    </Section>
  );
}

/**
 * `!!` matters for an article worth 0 coins: the bare number would be rendered as text outside a
 * text component, which React Native rejects. With it the line is left out.
 */
export function Article({ articleName, articleCoins }: CommunityData) {
  if (!articleName) return null;
  return (
    <Section image={newspaper} title={t('Community:sections.article.title')} onPress={() => navigate(routes.ARTICLES)}>
      <Body>{`"${articleName}"`}</Body>
      {!!articleCoins && <InlineInfo isCoin label={t('Community:sections.article.coins')} number={articleCoins} />}
    </Section>
  );
}

/**
 * Missing counts show as 0, so before the first answer this would claim that the user has no
 * referrals. The page therefore renders it once there is data.
 */
export function Referrals({ referralFriensCount, referralCoinsEraned }: CommunityData) {
  return (
    <Section
      image={wrappedGift}
      title={t('Community:sections.referral.title')}
      onPress={() => navigate(routes.Referral)}
    >
      <InlineInfo label={t('Community:sections.referral.friends')} number={referralFriensCount} />
      <InlineInfo isCoin label={t('Community:sections.referral.coins')} number={referralCoinsEraned} />
    </Section>
  );
}

/** PENDRIX's invitation to its running club, until the user has answered it. */
export const RunningClub = observer(function RunningClub() {
  // Read under the observer, so the card goes away as soon as the answer is recorded in the store.
  // It also comes before the check of the app type, to keep the order of hooks fixed.
  const { isUserAnsweredPendrixRunners } = useRootStore().userInfoStore;
  if (getAppType() !== appTypes.PENDRIX || isUserAnsweredPendrixRunners) return null;
  return (
    <Section
      image={runningShoe}
      title={t('PendrixRunners:TopBar.title')}
      onPress={() => navigate(routes.PENDRIX_RUNNERS)}
      testID="communityRunners"
    >
      <Body>{t('PendrixRunners:subTitle')}</Body>
    </Section>
  );
});

/**
 * The default turns an undefined number into 0, which is what lets Referrals pass its optional
 * fields straight through.
 */
function InlineInfo({ label, number = 0, isCoin }: { label: string; number?: number; isCoin?: boolean }) {
  return (
    <View style={styles.row}>
      <Body color={theme.textMuted} style={styles.growing}>
        {label}
      </Body>
      {isCoin && <CoinImage />}
      <Figure>{number}</Figure>
    </View>
  );
}

/**
 * The fixed width of the hour and the 32% of the name keep the columns of the activity lines
 * aligned from one line to the next, while the action takes what is left. `growing` pushes figures
 * and coins to the far end of their rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  growing: { flex: 1 },
  hour: { width: 40 },
  name: { width: '32%', fontFamily: theme.fonts.bold },
  track: { height: 24 },
  centered: { justifyContent: 'center' },
  raised: { fontSize: 14 },
});
