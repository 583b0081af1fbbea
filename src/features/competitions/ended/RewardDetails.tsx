/*
 * Shows the winners' line and the prize of a finished competition. The number of winners and the
 * type go to `getRewardTitle` for the wording, while the segment flag chooses between coins and
 * the coupon's text. That text begins as a single line, and whether it is open is state local to
 * `Description`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { Body, Heading } from '@/ui/text/typography';
import type { CompetitionData } from '../contract';
import { PrizeImageSelfService } from '../description/prizes';
import { getRewardTitle } from './rewardTitle';

/** Who gets the prize, and what it is. */
export const RewardDetails = observer(function RewardDetails({ competition }: { competition: CompetitionData }) {
  const { isSelfServiceSegment } = useRootStore().userInfoStore;
  // A missing list hides the prize as well as the title. An empty list passes: it gets no wording,
  // but the prize is still shown.
  if (!competition.competitionWinners) return null;
  // Either part can be absent: 2 winners give a title alone, 5 give both, and 12 give neither, so
  // each is tested before it is drawn.
  const { lead, title } = getRewardTitle(competition.competitionWinners.length, competition.type);

  return (
    <View style={styles.root}>
      {lead ? <Body isCentered>{lead}</Body> : null}
      {title ? (
        <Heading role="heading" isCentered style={styles.title}>
          {title}
        </Heading>
      ) : null}
      {isSelfServiceSegment ? (
        <PrizeImageSelfService healthCoinsRewardAmount={competition.healthCoinsRewardAmount} />
      ) : (
        <Description couponDescription={competition.couponDescription ?? ''} />
      )}
    </View>
  );
});

function Description({ couponDescription }: { couponDescription: string }) {
  // Set to true and not back, so the text stays open for as long as the component is mounted, even
  // if the description changes.
  const [isCouponDescriptionOpen, setIsOpen] = useState(false);
  // "Bike\nHelmet\nLock" gives "Bike" and two other lines, which brings up the chevron. An empty
  // description splits into one empty line, so there is no chevron.
  const [firstLine, ...otherLines] = couponDescription.split('\n');
  if (isCouponDescriptionOpen) return <Body isCentered>{couponDescription}</Body>;

  return (
    <View style={styles.description}>
      <Body numberOfLines={1} style={styles.firstLine}>
        {firstLine}
      </Body>
      {otherLines.length > 0 && (
        <PlatformTouchable
          accessibilityLabel={t('competitions:wholePrize')}
          hitSlop={12}
          onPress={() => setIsOpen(true)}
        >
          <Icon name="chevron-down" size={20} color={theme.accentText} />
        </PlatformTouchable>
      )}
    </View>
  );
}

/**
 * React Native does not shrink a flex item by default; `flexShrink` on the first line makes a long
 * one give way to the chevron beside it.
 */
const styles = StyleSheet.create({
  root: { gap: 4, marginHorizontal: 24, marginBottom: 12 },
  title: { fontSize: 20 },
  description: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  firstLine: { flexShrink: 1 },
});
