/*
 * Draws the interests screen: a top bar and a form of nine picture tiles. The tiles pair a
 * category key with its image, and the key leads to both the numeric id and the translated name.
 * The store loads the stored choice, holds the selection the form works on and supplies the save.
 */
import airplane from 'fluentui-emoji/icons/flat/airplane.svg';
import books from 'fluentui-emoji/icons/flat/books.svg';
import cooking from 'fluentui-emoji/icons/flat/cooking.svg';
import graduationCap from 'fluentui-emoji/icons/flat/graduation-cap.svg';
import lotus from 'fluentui-emoji/icons/flat/lotus.svg';
import phone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import spaghetti from 'fluentui-emoji/icons/flat/spaghetti.svg';
import videoGame from 'fluentui-emoji/icons/flat/video-game.svg';
import { t } from '@/core/i18n/t';
import { CategoryForm } from '@/features/coupons/preferences/CategoryForm';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { interestCategoryIds, InterestsStoreProvider, useInterestsStore } from './StoreInterests';

/**
 * A key must exist in `interestCategoryIds` and among the `Interests:category` texts. `as const`
 * keeps the keys literal, so the lookups by key stay typed.
 */
const TILES = [
  ['RUNNING_AND_FITNESS', runningShoe],
  ['TECHNOLOGY_AND_GAMING', videoGame],
  ['TRAVEL', airplane],
  ['RESTAURANTS', spaghetti],
  ['STUDYING', graduationCap],
  ['READING_AND_BOOKS', books],
  ['COOKING_AND_KITCHEN', cooking],
  ['BEAUTY_AND_SPA', lotus],
  ['SOCIAL_NETWORKS', phone],
] as const;

/** Lets the user mark up to three interests. */
export function ScreenInterests() {
  return (
    <InterestsStoreProvider>
      <ScreenRoot testID="interests">
        <CrossPlatformStatusBar />
        <TopBar isBack center={<HeadLine>{t('Interests:topBar')}</HeadLine>} />
        <ScreenBody />
      </ScreenRoot>
    </InterestsStoreProvider>
  );
}

/**
 * Kept apart from the screen because the store can be read only below its provider.
 */
function ScreenBody() {
  const { selection, getUserInterests, setUserInterests } = useInterestsStore();
  // For example, 'TRAVEL' becomes id 3, the text of `Interests:category.TRAVEL` and the airplane.
  const categories = TILES.map(([key, picture]) => ({
    categoryId: interestCategoryIds[key],
    name: t(`Interests:category.${key}`),
    picture,
  }));
  return (
    <LoadState load={getUserInterests}>
      <CategoryForm
        title={t('Interests:title')}
        description={t('Interests:description')}
        categories={categories}
        selection={selection}
        button={{ text: t('Interests:button'), testID: 'saveInterests' }}
        save={setUserInterests}
      />
    </LoadState>
  );
}
