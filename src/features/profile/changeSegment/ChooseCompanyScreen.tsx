/*
 * Gives the organisation list a store and a top bar for trainers. Companies passed with the route
 * go straight to the store, and without them it asks the server. There is no search field, so the
 * search stays empty.
 */
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { SegmentsList } from './SegmentsList';
import { ChangeSegmentStoreProvider } from './StoreChangeSegment';

/** The list from which a trainer picks a company. */
export function ChooseCompanyScreen({ params }: ScreenProps<'CHOOSE_COMPANY'>) {
  return (
    <ChangeSegmentStoreProvider companies={params.companies}>
      <ScreenRoot>
        <TopBar isBack center={<HeadLine>{t('trainerDetails:trainerDetails.textWithUnderLine')}</HeadLine>} />
        <SegmentsList />
      </ScreenRoot>
    </ChangeSegmentStoreProvider>
  );
}
