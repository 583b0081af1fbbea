/*
 * Shows list rows, badges, skeletons and a horizontal list that grows as it is scrolled. The
 * Offers row appears twice, at the top and at the very end of the page, each with its own count
 * and businessId. That lets impressions be compared between a row seen at once and one that must
 * first be scrolled to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Badge } from '@/ui/cards/Badge';
import { Card } from '@/ui/cards/Card';
import { Accordion } from '@/ui/lists/Accordion';
import { FlatListWithImpressions } from '@/ui/lists/FlatListWithImpressions';
import { ListRow } from '@/ui/lists/ListRow';
import { CardsSkeleton, RowsSkeleton } from '@/ui/states/ListSkeletons';
import { TextMed, TitleMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';

const PAGE_SIZE = 6;

function Offers({ businessId }: { businessId: number }) {
  // Grows by a page each time the end is reached, 6, 12, 18 and so on, without a limit. The new
  // count is worked out from the rendered one, so two calls before the next render add one page,
  // not two.
  const [count, setCount] = useState(PAGE_SIZE);
  // Offers are made up from their index, with couponTypeId counting from 1. Growing the list keeps
  // the earlier keys, so cards already drawn stay mounted. Both rows use the same couponTypeIds,
  // and only businessId tells their items apart.
  return (
    <FlatListWithImpressions
      horizontal
      data={Array.from({ length: count }, (_, index) => ({ businessId, couponTypeId: index + 1 }))}
      keyExtractor={(offer) => String(offer.couponTypeId)}
      getExtraForImpressions={() => ({ origin: 9 })}
      onEndReached={() => setCount(count + PAGE_SIZE)}
      contentContainerStyle={styles.offers}
      renderItem={({ item }) => (
        <Card style={styles.offer}>
          <TitleMed>Offer {item.couponTypeId}</TitleMed>
        </Card>
      )}
    />
  );
}

export function ListsPage() {
  // Pressing the first row adds 5, so its badge goes from +30 to +35 and shows that the press
  // arrived. The second row has no onPress, subtitle or trailing part, which shows the row at its
  // barest.
  const [points, setPoints] = useState(30);
  return (
    <Page>
      <Section title="Endless row" isFullWidth>
        <Offers businessId={1} />
      </Section>
      <Section title="Rows">
        <Card style={styles.rows}>
          <ListRow
            title="Noa Levi"
            subtitle="Morning walkers"
            leading={<Avatar name="Noa Levi" />}
            trailing={<Badge label={`+${points}`} />}
            onPress={() => setPoints(points + 5)}
          />
          <ListRow
            title="Sami Haddad"
            leading={<Avatar name="Sami Haddad" fallback={require('fluentui-emoji/icons/flat/fox.svg')} />}
          />
          <Accordion title="How do I earn coins?">
            <TextMed>Walk, then deposit your steps</TextMed>
          </Accordion>
        </Card>
      </Section>
      <Section title="Badges">
        <View style={styles.badges}>
          <Badge label="Soon" />
          <Badge label="New" tone="accent" />
          <Badge label="Active" tone="success" />
          <Badge label="Ended" tone="danger" />
        </View>
      </Section>
      <Section title="Skeletons" isFullWidth>
        <RowsSkeleton count={2} />
        <CardsSkeleton rows={2} columns={2} />
      </Section>
      <Section title="Row below the fold" isFullWidth>
        <Offers businessId={2} />
      </Section>
    </Page>
  );
}

/**
 * The rows card drops its padding so that rows reach its edges, and overflow clips them to its
 * shape.
 */
const styles = StyleSheet.create({
  offers: { gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  offer: { width: 150, height: 80, justifyContent: 'center', backgroundColor: theme.tint },
  rows: { padding: 0, overflow: 'hidden' },
  badges: { flexDirection: 'row', gap: 8 },
});
