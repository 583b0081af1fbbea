import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { LIGHT_GRAY_3, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { navigateToPublicEventInfo } from '@/navigation/shortcuts';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { List, type ListProps } from '@/ui/lists/List';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { TextBig, TextRegular, TitleBig } from '@/ui/text/texts';
import type { PublicEventSummary } from '../contract';

const CARD_HEIGHT = 157;
const SHADE = { colors: ['transparent', '#000000D0', '#000000D0'], locations: [0.25, 0.72, 1] } as const;

export function PublicEventsList(listProps: Omit<ListProps<PublicEventSummary>, 'renderItem'>) {
  return (
    <List
      placeholder={<CardsSkeleton pictureHeight={CARD_HEIGHT} />}
      {...listProps}
      keyExtractor={(event) => String(event.public_event_id)}
      renderItem={({ item }) => <PublicEventCard publicEvent={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

function PublicEventCard({ publicEvent }: { publicEvent: PublicEventSummary }) {
  const isEnded = getIsCorvenaOrg() && publicEvent.isEventEnded;
  const color = isEnded ? LIGHT_GRAY_3 : TEXT_WHITE;
  return (
    <PlatformTouchable
      onPress={() => navigateToPublicEventInfo(publicEvent.public_event_id)}
      style={styles.card}
      testID="publicEventCard"
    >
      <ImageWithCache uri={publicEvent.image_url_small} isBackground style={StyleSheet.absoluteFill}>
        <LinearGradient {...SHADE} style={[styles.shade, isEnded && styles.veil]}>
          {isEnded && (
            <TextBig isCentered fontSize={24} color={TEXT_WHITE} marginTop={28}>
              {t('corvenaOrg:publicEvents:EventEnded.eventEndedText')}
            </TextBig>
          )}
        </LinearGradient>
      </ImageWithCache>
      <View style={styles.content}>
        <View style={styles.titleAndLocation}>
          <TitleBig numberOfLines={2} color={color}>
            {publicEvent.title}
          </TitleBig>
          <TextRegular numberOfLines={1} color={color}>
            {publicEvent.location}
          </TextRegular>
        </View>
        <TextRegular numberOfLines={2} textAlign="end" color={color} style={styles.time}>
          {publicEvent.time_display_short}
        </TextRegular>
      </View>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, paddingVertical: 14 },
  card: {
    height: CARD_HEIGHT,
    justifyContent: 'flex-end',
    marginHorizontal: 16,
    borderRadius: theme.radius.card,
    overflow: 'hidden',
    // The white texts stand on this when an event has no picture.
    backgroundColor: theme.text,
  },
  shade: { flex: 1 },
  veil: { backgroundColor: 'rgba(0,0,0,0.55)' },
  content: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 12 },
  titleAndLocation: { flex: 1 },
  time: { maxWidth: 100 },
});
