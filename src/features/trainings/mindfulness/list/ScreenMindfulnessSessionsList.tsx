/*
 * Shows the mindfulness sessions grouped under category headings, over a full-screen ground. The
 * screen component sets up the store's provider and the fixed top bar, while Sessions, inside that
 * provider, reads the store and renders one CategoryContainer for each section. The store has
 * already grouped the sessions and dropped empty categories, so nothing is filtered here. Presses
 * are handled by the cards.
 */
import moon from 'fluentui-emoji/icons/flat/crescent-moon.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import sunrise from 'fluentui-emoji/icons/flat/sunrise.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_2, HALVREN_LIGHT_MAUVE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { List } from '@/ui/lists/List';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState } from '@/ui/states/EmptyState';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import type { Category } from '../contract';
import { SessionCard } from './SessionCard';
import {
  MindfulnessSessionsListStoreProvider,
  type Section,
  useMindfulnessSessionsListStore,
} from './StoreMindfulnessSessionsList';

const DAWN_PINK = '#FFF0EE';
/**
 * Typed over every Category, so a category added to the contract fails to compile until it has a
 * picture here.
 */
const PICTURES: Record<Category, number> = { morning: sunrise, afternoon: sun, evening: moon, empower: sparkles };

/**
 * Takes a Section's fields as props, which is why the list can spread its item straight in. The
 * heading's text key is built from the category, so each category name needs a translation under
 * MindfulnessSessionsList. The section never has to handle an empty array, because the store
 * leaves such sections out.
 */
function CategoryContainer({ category, sessions }: Section) {
  return (
    <View testID={`category-${category}`} style={styles.section}>
      <View style={styles.nameRow}>
        <CommonImage source={PICTURES[category]} width={24} height={24} />
        <TitleBig role="heading" color={HALVREN_DARK_BLUE_2}>
          {t(`MindfulnessSessionsList:${category}`)}
        </TitleBig>
      </View>
      <View style={styles.cards}>
        {sessions.map((session) => (
          <SessionCard key={`${session.title}-${session._id}`} session={session} />
        ))}
      </View>
    </View>
  );
}

/**
 * Reads load.data while rendering, so it must be an observer to redraw when the sessions arrive.
 * The store hook works only below the provider, which is why this is a component of its own and
 * not part of the screen. A category occurs once at most in the data and can therefore serve as
 * the key. If no section is left, the data is an empty array and the empty state is the one to
 * show.
 */
const Sessions = observer(function Sessions() {
  const { load } = useMindfulnessSessionsListStore();
  return (
    <List
      load={load}
      data={load.data}
      placeholder={<CardsSkeleton columns={2} />}
      keyExtractor={({ category }) => category}
      renderItem={({ item }) => <CategoryContainer {...item} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <TextMed isCentered color={theme.textMuted} style={styles.introduction}>
          {t('MindfulnessSessionsList:description')}
        </TextMed>
      }
      ListEmptyComponent={<EmptyState picture={moon} title={t('article:noArticle:text')} />}
    />
  );
});

/** The sessions by the time of day, each with its length and reward. */
export function ScreenMindfulnessSessionsList() {
  return (
    <MindfulnessSessionsListStoreProvider>
      <View style={styles.screen}>
        <ServedPicture
          name="mindfulnessListGround"
          standIn={<Gradient colorFrom={HALVREN_LIGHT_MAUVE} colorTo={DAWN_PINK} style={StyleSheet.absoluteFill} />}
        />
        <CrossPlatformStatusBar />
        <TransparentTopBar
          isBack
          tintColor={HALVREN_DARK_BLUE_2}
          center={<HeadLine>{t('MindfulnessSessionsList:topBar.text')}</HeadLine>}
          right={<TopBarCoins look="row" />}
        />
        <Sessions />
      </View>
    </MindfulnessSessionsListStoreProvider>
  );
}

/**
 * The cards wrap into rows, and centring puts a lone last card in the middle: five sessions give
 * rows of two, two and one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: 28 },
  introduction: { paddingHorizontal: 28 },
  section: { gap: 10, marginTop: 25, paddingHorizontal: 12 },
  nameRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
