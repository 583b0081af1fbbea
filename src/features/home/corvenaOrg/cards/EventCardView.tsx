import { LinearGradient } from 'expo-linear-gradient';
import calendar from 'fluentui-emoji/icons/flat/tear-off-calendar.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { TextSmall, TitleBig } from '@/ui/text/texts';
import { CardFrame } from './CardFrame';
import { CardPicture } from './CardPicture';
import { CoinsLine } from './CoinsLine';
import type { CardViewProps } from './contract';
import { NoticeCard } from './NoticeCard';

const SHADE = '#494444';

/** Light behind the title and dark behind the place and time, so that they read on any picture. */
const VEIL = {
  colors: [
    withOpacity(TEXT_WHITE, 0.95),
    withOpacity(TEXT_WHITE, 0),
    withOpacity(SHADE, 0),
    withOpacity(SHADE, 0.85),
    SHADE,
  ],
  locations: [0.12, 0.34, 0.64, 0.82, 1],
} as const;

export function EventCardView({ data: { actualEvent: event }, onPress }: CardViewProps<'EVENTS'>) {
  return (
    <CardFrame
      rightComponent={
        <>
          {!!event?.coins && <CoinsLine label={t('corvenaOrgHome:eventEarnText')} amount={`+${event.coins}`} />}
          {!!event?.price && <CoinsLine label={t('corvenaOrgHome:eventCostText')} amount={String(event.price)} />}
        </>
      }
      buttonText={t('corvenaOrgHome:carouselEventButtonText')}
      isEvent
      onPress={onPress}
      testID="eventCard"
    >
      {event ? (
        <CardPicture uri={event.image_url_small}>
          <LinearGradient {...VEIL} style={styles.veil}>
            <TitleBig fontSize={17} numberOfLines={1} color={theme.text} style={styles.title}>
              {event.title}
            </TitleBig>
            <View>
              <TextSmall numberOfLines={1} color={TEXT_WHITE}>
                {event.location}
              </TextSmall>
              <TextSmall numberOfLines={1} color={TEXT_WHITE}>
                {event.time_display_long}
              </TextSmall>
            </View>
          </LinearGradient>
        </CardPicture>
      ) : (
        <NoticeCard picture={calendar} text={t('corvenaOrgHome:cards.noEvent')} />
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 14, paddingTop: 12, paddingBottom: 8 },
  title: { marginEnd: 32 },
});
