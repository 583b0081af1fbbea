import heartWithRibbon from 'fluentui-emoji/icons/flat/heart-with-ribbon.svg';
import { t } from '@/core/i18n/t';
import { EmptyState } from '@/ui/states/EmptyState';

export function NoFundRaiser() {
  return (
    <EmptyState
      picture={heartWithRibbon}
      title={t('donations:noFundraiser.title')}
      description={t('donations:noFundraiser.description')}
      testID="noFundraiser"
    />
  );
}
