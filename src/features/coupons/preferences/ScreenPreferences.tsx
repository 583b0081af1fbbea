import biceps from 'fluentui-emoji/icons/flat/flexed-biceps-default.svg';
import greenApple from 'fluentui-emoji/icons/flat/green-apple.svg';
import lipstick from 'fluentui-emoji/icons/flat/lipstick.svg';
import oldKey from 'fluentui-emoji/icons/flat/old-key.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import spaghetti from 'fluentui-emoji/icons/flat/spaghetti.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import shirt from 'fluentui-emoji/icons/flat/t-shirt.svg';
import { t } from '@/core/i18n/t';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadState } from '@/ui/states/LoadState';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CategoryForm } from './CategoryForm';
import { preferenceCategoryIds, PreferencesStoreProvider, usePreferencesStore } from './StorePreferences';

const TILES = [
  ['RESTAURANTS', spaghetti],
  ['SPORT', runningShoe],
  ['BEAUTY', lipstick],
  ['FASHION', shirt],
  ['SHOPPING', shoppingBags],
  ['GYM', biceps],
  ['HEALTH', greenApple],
  ['ESCAPE_ROOM', oldKey],
  ['ALL', sparkles],
] as const;

/** Lets the user mark up to three coupon categories. */
export function ScreenPreferences() {
  return (
    <PreferencesStoreProvider>
      <ScreenRoot testID="preferences">
        <CrossPlatformStatusBar />
        <TopBar isBack center={<HeadLine>{t('Preferences:topBar')}</HeadLine>} />
        <ScreenBody />
      </ScreenRoot>
    </PreferencesStoreProvider>
  );
}

function ScreenBody() {
  const { selection, getUserPreferences, setUserPreferences } = usePreferencesStore();
  const categories = TILES.map(([key, picture]) => ({
    categoryId: preferenceCategoryIds[key],
    name: t(`Preferences:category.${key}`),
    picture,
  }));
  return (
    <LoadState load={getUserPreferences}>
      <CategoryForm
        title={t('Preferences:title')}
        description={t('Preferences:description')}
        categories={categories}
        selection={selection}
        button={{ text: t('Preferences:button'), testID: 'savePreferences' }}
        save={setUserPreferences}
      />
    </LoadState>
  );
}
