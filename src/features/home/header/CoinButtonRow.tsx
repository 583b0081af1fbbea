import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { COIN_BUTTON_SIZE } from '@/editions/sets/measures';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { DepositControl } from '../deposit/DepositControl';
import { formatAvailableSteps } from '../deposit/formatAvailableSteps';
import { PulseCircle } from '../deposit/PulseCircle';
import { useStoreHome } from '../store/useStoreHome';
import { DepositIcon } from './DepositIcon';
import { FigureText, SentenceText } from './texts';

/** The pulsing coin button, between the side pictures of the user's client. */
export const CoinButtonRow = observer(function CoinButtonRow() {
  const { pulseCircleBackgroundColor } = getCostumizeComponents(useRootStore().userInfoStore.segmentId);
  return (
    <View style={styles.row}>
      <EditionPicture name="rightSideComponent" />
      <View style={styles.halo} />
      <PulseCircle width={COIN_BUTTON_SIZE.width} color={pulseCircleBackgroundColor} />
      <DepositControl testID="CoinButton">
        <DepositIcon />
      </DepositControl>
      <EditionPicture name="leftSideComponent" />
    </View>
  );
});

export const AvailableStepsRow = observer(function AvailableStepsRow() {
  const steps = formatAvailableSteps(useStoreHome().availableStepsForDeposit);
  return (
    <SentenceText testID="availableStepsRow" style={styles.sentence}>
      {t('home:availableStepsRow.regularText1')} <FigureText>{steps}</FigureText>{' '}
      {t('home:availableStepsRow.regularText2', { count: steps })}
    </SentenceText>
  );
});

const HALO_SIZE = COIN_BUTTON_SIZE.width + 32;

const styles = StyleSheet.create({
  row: { minHeight: HALO_SIZE, alignItems: 'center', justifyContent: 'center' },
  halo: {
    position: 'absolute',
    width: HALO_SIZE,
    height: HALO_SIZE,
    borderRadius: HALO_SIZE / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  sentence: { paddingHorizontal: 20 },
});
