import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { t } from '@/core/i18n/t';
import { EmptyState } from '@/ui/states/EmptyState';

/** Stands in for a list that has no coupons. */
export function EmptyCategoryScreen() {
  return (
    <EmptyState
      testID="emptyCategory"
      picture={shoppingBags}
      title={t('catalogue:empty.title')}
      description={t('catalogue:empty.description')}
    />
  );
}
