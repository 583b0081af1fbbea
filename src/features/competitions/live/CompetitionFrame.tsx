import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect } from 'react';
import { useOnChange, useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { LoadState } from '@/ui/states/LoadState';
import type { CompetitionData } from '../contract';
import { CompetitionTopBar } from './CompetitionTopBar';
import { type CompetitionParams, useCompetitionsStore } from './StoreCompetitions';

interface Props {
  params: CompetitionParams;
  children: (competition: CompetitionData) => ReactNode;
}

/** Loads the route's competition under its top bar, and again when the screen is returned to with parameters. */
export const CompetitionFrame = observer(function CompetitionFrame({ params, children }: Props) {
  const store = useCompetitionsStore();
  // Before the first paint, so that the competition last opened never shows.
  useLayoutEffect(() => void store.getScreenData(params), [store, params]);
  useOnReturn(store.comeBack);
  const reload = () => store.getScreenData({ competitionId: store.competitionId });
  useOnChange(reload);
  useWhenOutdated(reload);

  return (
    <ScreenRoot>
      <CompetitionTopBar />
      <LoadState load={store.load}>{store.competitionData && children(store.competitionData)}</LoadState>
    </ScreenRoot>
  );
});
