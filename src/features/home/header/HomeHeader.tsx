import { observer } from 'mobx-react-lite';
import { useRootStore } from '@/core/rootStore';
import { DREXMOR_GLOBAL_SEGMENT_ID, HALVREN_SEGMENT_ID, WOLVANE_GLOBAL_SEGMENT_ID } from '@/core/segmentIds';
import { getScreenDimensions } from '@/editions/scale';
import { MiniDashboard } from '../dashboard/MiniDashboard';
import { HalvrenHomeComponent } from '../halvren/HalvrenHomeComponent';
import { CustomizedHomeIcon } from '../shortcuts/CustomizedHomeIcon';
import { ShortcutsRow } from '../shortcuts/HomeShortcut';
import { ContentWorldIcon, SelfRecordTrainingIcon, ShortcutToQrScan, TrainingsIcon } from '../shortcuts/icons';
import { LeftIconButton } from '../shortcuts/LeftIconButton';
import { AvailableStepsRow, CoinButtonRow } from './CoinButtonRow';
import { GradientOrImage } from './GradientOrImage';
import { Row } from './Row';
import {
  ExplainDepositText,
  SegmentBottomLogo,
  SegmentTopLogos,
  UserName,
  VerticalHeightBySegmentTheme,
} from './segmentPieces';
import { TimerForHomeScreen } from './TimerForHomeScreen';

const WINDOW = getScreenDimensions();
/** About what the system bars and the tab bar leave of the window, so that the dashboard at its foot is in view. */
const CLIENT_PICTURE_HEIGHT = WINDOW.height * 0.82;

function PendrixHomeComponent() {
  return (
    <GradientOrImage>
      <Row isHelp />
      <VerticalHeightBySegmentTheme />
      <UserName />
      <SegmentTopLogos />
      <ExplainDepositText />
      <CoinButtonRow />
      <AvailableStepsRow />
      <TimerForHomeScreen />
      <ShortcutsRow>
        <TrainingsIcon />
        <CustomizedHomeIcon />
        <SelfRecordTrainingIcon />
        <ContentWorldIcon />
        <LeftIconButton />
        <ShortcutToQrScan />
      </ShortcutsRow>
      <SegmentBottomLogo />
      <MiniDashboard />
    </GradientOrImage>
  );
}

function DrexmorGlobalHomeComponent() {
  return (
    <GradientOrImage imageHeight={CLIENT_PICTURE_HEIGHT}>
      <Row />
      <ExplainDepositText />
      <CoinButtonRow />
      <AvailableStepsRow />
      <ShortcutsRow>
        <ContentWorldIcon />
        <LeftIconButton />
        <ShortcutToQrScan />
      </ShortcutsRow>
      <SegmentBottomLogo width={WINDOW.width / 1.5} height={WINDOW.height / 4} />
      <MiniDashboard isCompact />
    </GradientOrImage>
  );
}

function WolvaneGlobalHomeComponent() {
  return (
    <GradientOrImage imageHeight={CLIENT_PICTURE_HEIGHT}>
      <Row />
      <SegmentTopLogos />
      <ExplainDepositText />
      <CoinButtonRow />
      <AvailableStepsRow />
      <ShortcutsRow>
        <LeftIconButton />
      </ShortcutsRow>
      <SegmentBottomLogo width={317} height={62} />
      <MiniDashboard isCompact />
    </GradientOrImage>
  );
}

/** The top part of the generic home: the one made for the user's organisation, or the default. */
export const HomeHeader = observer(function HomeHeader() {
  switch (useRootStore().userInfoStore.segmentId) {
    case HALVREN_SEGMENT_ID:
      return <HalvrenHomeComponent />;
    case DREXMOR_GLOBAL_SEGMENT_ID:
      return <DrexmorGlobalHomeComponent />;
    case WOLVANE_GLOBAL_SEGMENT_ID:
      return <WolvaneGlobalHomeComponent />;
    default:
      return <PendrixHomeComponent />;
  }
});
