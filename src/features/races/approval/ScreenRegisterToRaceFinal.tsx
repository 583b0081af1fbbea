import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { HOUR_MS } from '@/core/time';
import { HALVREN_DARK_BLUE_4 } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { ModalRefusal } from '@/features/coupons/purchase/refusals/ModalRefusal';
import { getNotEnoughCoinsModal } from '@/features/coupons/purchase/refusals/refusalModals';
import { navigate } from '@/navigation/actions';
import { useOnReturn } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { CommonImage } from '@/ui/images/CommonImage';
import { Popups } from '@/ui/overlay/Popups';
import type { Heat } from '../contract';
import { getFormattedTime, getTimeText } from '../heats/durations';
import { CommonHexagon } from '../look/CommonHexagon';
import { Figures, RaceSummaryItem } from '../look/Figures';
import { Tinsel } from '../look/Images';
import { raceAssets } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { MainTitle, Note } from '../look/texts';
import type { ApprovalParams } from '../screens';
import { ModalNotEntitledUser } from './ModalNotEntitledUser';
import { RegisterToRaceFinalProvider, useRegisterToRaceFinalStore } from './StoreRegisterToRaceFinal';

function HexagonContainer({ heat }: { heat: Heat }) {
  const time = getFormattedTime(heat);
  return (
    <>
      <MainTitle role="heading" fontSize={26} color={readableOnWhite(heat.color, theme.text)}>
        {heat.name}
      </MainTitle>
      <Tinsel>
        <CommonHexagon size={scale(166)} color={heat.color} steps={heat.formattedSteps} />
      </Tinsel>
      <Figures>
        <RaceSummaryItem source={raceAssets.hourglass} bigText={time} smallText={getTimeText({ time })} />
        {heat.coinsReward !== undefined && (
          <RaceSummaryItem
            source={raceAssets.coinIcon}
            bigText={`+${heat.coinsReward}`}
            smallText={t('Halvren:Race:registerToRaceFinalScreen.coins', { count: heat.coinsReward })}
          />
        )}
      </Figures>
    </>
  );
}

const Buttons = observer(function Buttons({ params }: { params: ApprovalParams }) {
  const { approve } = useRegisterToRaceFinalStore();
  return (
    <>
      <RaceButton
        testID="approveHeat"
        isFinal
        backgroundColor={HALVREN_DARK_BLUE_4}
        text={t('Halvren:Race:registerToRaceFinalScreen.approveButton', {
          admissionPriceCoins: params.admissionPriceCoins,
        })}
        trailing={<CommonImage source={raceAssets.coinIcon} width={22} height={22} />}
        isLoading={approve.isRunning}
        onPress={() => approve.run(params)}
      />
      <RaceButton
        testID="returnToHeats"
        variant="outlined"
        text={t('Halvren:Race:registerToRaceFinalScreen.returnButton')}
        onPress={() => navigate(routes.REGISTER_TO_RACE_CHOOSE_HEAT)}
      />
      <Note>{t('Halvren:Race:registerToRaceFinalScreen.extraInfo')}</Note>
    </>
  );
});

const RegistrationRefusalModal = observer(function RegistrationRefusalModal() {
  const { refusal, closeRefusal, rootStore } = useRegisterToRaceFinalStore();
  if (!refusal) return null;
  if (refusal === 'notEntitled') return <ModalNotEntitledUser onClose={closeRefusal} />;
  return (
    <ModalRefusal content={getNotEnoughCoinsModal(rootStore.userInfoStore.segmentId, true)} onClose={closeRefusal} />
  );
});

/** What is to be approved was read on the screen before. After long away, it has to be read there again. */
function useReadAgainLater() {
  const [openedAt] = useState(Date.now);
  useOnReturn(() => Date.now() - openedAt > HOUR_MS && navigate(routes.REGISTER_TO_RACE_CHOOSE_HEAT));
}

export function ScreenRegisterToRaceFinal({ params }: ScreenProps<'REGISTER_TO_RACE_FINAL'>) {
  useReadAgainLater();
  return (
    <RegisterToRaceFinalProvider>
      <RaceScreen isBack title={t('Halvren:Race:registerToRaceScreen.TopBar')}>
        <RaceBody isFestive isSpread footer={<Buttons params={params} />}>
          <HexagonContainer heat={params.selectedHeat} />
        </RaceBody>
        <Popups>
          <RegistrationRefusalModal />
        </Popups>
      </RaceScreen>
    </RegisterToRaceFinalProvider>
  );
}
