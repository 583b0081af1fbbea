/*
 * Shows tabs, a period pager and two swipe pagers, each controlled by state kept in this page. The
 * components receive the current value and report a change through a callback, and the new state
 * comes back to them as props on the next render.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { SegmentedTabs } from '@/ui/paging/SegmentedTabs';
import { SwipePager } from '@/ui/paging/SwipePager';
import { TitleMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';

/**
 * The label doubles as the value, which is why the period state can start as plain 'Day'.
 */
const TABS = ['Day', 'Week', 'Month'].map((label) => ({ value: label, label }));
/**
 * Newest first: the index is the number of weeks back, so going back adds one and going forward
 * subtracts one.
 */
const WEEKS = ['This week', '10/03/24 - 16/03/24', '03/03/24 - 09/03/24'];
const SLIDES = ['Walk', 'Earn', 'Spend', 'Give'];

export function PagersPage() {
  // Shared by both looks of the tabs, so choosing in one moves the other as well.
  const [period, setPeriod] = useState('Day');
  // Stays between 0 and 2 through the two `canGo` flags: at 0 only back is offered, at 1 both, and
  // at 2, the last of three labels, only forward.
  const [weeksBack, setWeeksBack] = useState(0);
  const [card, setCard] = useState(0);
  // Separate from `card` although both pagers show the same slides, so the pager that advances by
  // itself doesn't move the other.
  const [banner, setBanner] = useState(0);
  // Holds the last pressed slide only. Pressing 'Walk' makes its title 'Walk: pressed', and
  // pressing 'Earn' next turns 'Walk' back to its plain name.
  const [pressed, setPressed] = useState<string>();

  return (
    <Page>
      <Section title="Tabs">
        <SegmentedTabs tabs={TABS} selected={period} onSelect={setPeriod} />
        <SegmentedTabs tabs={TABS} selected={period} onSelect={setPeriod} look="underline" />
      </Section>
      <Section title="Period pager">
        <PeriodPager
          label={WEEKS[weeksBack] ?? ''}
          canGoBack={weeksBack < WEEKS.length - 1}
          canGoForward={weeksBack > 0}
          onBack={() => setWeeksBack(weeksBack + 1)}
          onForward={() => setWeeksBack(weeksBack - 1)}
        />
      </Section>
      <Section title="Carousel" isFullWidth>
        <SwipePager
          items={SLIDES}
          index={card}
          onIndexChange={setCard}
          itemWidth={270}
          gap={12}
          inactiveOpacity={0.7}
          accessibilityLabel="Cards"
          renderItem={(name) => (
            <Card onPress={() => setPressed(name)} style={styles.card}>
              <TitleMed>{name === pressed ? `${name}: pressed` : name}</TitleMed>
            </Card>
          )}
        />
      </Section>
      <Section title="Changing by itself" isFullWidth>
        <SwipePager
          items={SLIDES}
          index={banner}
          onIndexChange={setBanner}
          autoAdvanceAfter={4000}
          pauseAfterSwipe={2000}
          accessibilityLabel="Banners"
          renderItem={(name) => (
            <Card style={[styles.card, styles.banner]}>
              <TitleMed color={theme.onAccent}>{name}</TitleMed>
            </Card>
          )}
        />
      </Section>
    </Page>
  );
}

/**
 * The banners list `banner` after `card`, so they keep the height and centring but take the accent
 * background in place of the tint.
 */
const styles = StyleSheet.create({
  card: {
    height: 110,
    marginVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  banner: { marginHorizontal: 16, backgroundColor: theme.accent },
});
