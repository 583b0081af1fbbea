/*
 * Lays out a back bar, a title and a scrolling column of option tiles, with an empty state when no
 * option is left. Callers pass conditions straight into the list, and each tile handles its own
 * press.
 */
import clapperBoard from 'fluentui-emoji/icons/flat/clapper-board.svg';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { Base } from '@/ui/layout/Base';
import { EmptyState } from '@/ui/states/EmptyState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { type ContentOption, ContentOptionImage } from './ContentOptionImage';

interface Props {
  title: string;
  options: (ContentOption | false)[];
  /**
   * With `false`, a screen without tiles stays blank under its title.
   */
  hasEmptyState?: boolean;
}

/** A column of tiles under a title. An option that is `false` takes no room. */
export function OptionsScreen({ title, options, hasEmptyState = true }: Props) {
  // Filtered before rendering, so that `tiles.length` counts only what is shown. Just `false` is
  // dropped: an `undefined` would reach the tile and break it.
  const tiles = options.filter((option) => option !== false);
  return (
    <Base>
      <CrossPlatformStatusBar />
      <TopBar isBack isWiderCenter center={<HeadLine testID="contentTopBarTitle">{title}</HeadLine>} />
      <ScrollView contentContainerStyle={styles.tiles}>
        {tiles.map((option) => (
          <ContentOptionImage key={option.testID} {...option} />
        ))}
        {tiles.length === 0 && hasEmptyState && (
          <EmptyState picture={clapperBoard} title={t('article:noArticle:text')} />
        )}
      </ScrollView>
    </Base>
  );
}

const styles = StyleSheet.create({ tiles: { flexGrow: 1, gap: 18, padding: 20 } });
