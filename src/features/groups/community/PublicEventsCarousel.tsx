/*
 * Shows public events as a heading over a row of cards that scrolls sideways. A press on a card
 * opens the coupon screen with the event's `couponTypeId`, which also serves as the key in the
 * list, so it has to be unique among the items.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { List } from '@/ui/lists/List';
import { Caption, Strong } from '@/ui/text/typography';
import type { CommunityPublicEvent } from './contract';

/**
 * The heading is drawn even for an empty array, so the caller checks the length before it renders
 * this.
 */
export function PublicEventsCarousel({ items }: { items: CommunityPublicEvent[] }) {
  return (
    <View>
      <Strong role="heading">{t('Community:sections.publicEvents.title')}</Strong>
      <List
        horizontal
        data={items}
        keyExtractor={({ couponTypeId }) => String(couponTypeId)}
        renderItem={({ item }) => <Item {...item} />}
        style={styles.fullWidth}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * `!!` turns an empty location into false. A bare empty string would be a text child outside a
 * text component, which React Native does not accept.
 */
function Item({ couponTypeId, couponTitle, image, branchLocation }: CommunityPublicEvent) {
  return (
    <Card onPress={() => navigate(routes.COUPON_INFO_NEW, { couponTypeId })} style={styles.card}>
      <ImageWithCache uri={image} isPlaceKept style={styles.picture} />
      <Strong numberOfLines={1} style={styles.title}>
        {couponTitle}
      </Strong>
      {!!branchLocation && (
        <View style={styles.location}>
          <Icon name="location-outline" size={14} color={theme.textMuted} />
          <Caption canShrink numberOfLines={1}>
            {branchLocation}
          </Caption>
        </View>
      )}
    </Card>
  );
}

/**
 * The margin of -16 cancels the page's padding of 16, so cards scroll to the very edge of the
 * screen. The row's own padding of 16 then puts the first card back in line with the heading.
 * Change the three together.
 */
const styles = StyleSheet.create({
  fullWidth: { marginHorizontal: -16 },
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  card: { width: 240, padding: 8 },
  picture: { height: 102, marginBottom: 6, borderRadius: theme.radius.field },
  title: { fontSize: 15, paddingHorizontal: 4 },
  location: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingHorizontal: 2 },
});
