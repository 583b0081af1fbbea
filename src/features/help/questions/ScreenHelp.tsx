import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { useOnReturn, useWhenOutdated } from '@/navigation/focus';
import { Base } from '@/ui/layout/Base';
import { Popups } from '@/ui/overlay/Popups';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ModalOrganizationContactInfo } from '../contact/ModalOrganizationContactInfo';
import type { HelpData } from '../contract';
import { chooseQuestions } from '../sets/chooseQuestions';
import { HelpStoreProvider, useHelpStore } from './HelpStore';
import { HelpTopBar } from './HelpTopBar';
import { QuestionList } from './QuestionList';

const Help = observer(function Help({ isMerovaDremwell, data }: { isMerovaDremwell?: boolean; data?: HelpData }) {
  const rootStore = useRootStore();
  return (
    <Base>
      <CrossPlatformStatusBar />
      <HelpTopBar isMerovaDremwell={isMerovaDremwell} />
      <QuestionList questions={chooseQuestions(rootStore, { isMerovaDremwell, data })} />
      <Popups>
        <ModalOrganizationContactInfo />
      </Popups>
    </Base>
  );
});

const HelpWithData = observer(function HelpWithData() {
  const { load, catchUp } = useHelpStore();
  useOnReturn(catchUp);
  useWhenOutdated(catchUp);
  return <Help data={load.data} />;
});

export function ScreenHelp() {
  return (
    <HelpStoreProvider>
      <HelpWithData />
    </HelpStoreProvider>
  );
}

export function ScreenHelpMerovaDremwell() {
  return <Help isMerovaDremwell />;
}
