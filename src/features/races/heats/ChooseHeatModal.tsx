/*
 * Asks the user to pick a heat, over a row of hexagons, one for each heat in the store. It
 * explains and does not choose: the hexagons get no press handler, and the OK button, the backdrop
 * and the close icon just hide it. Whether it shows is up to the store that it shares with the
 * screen behind it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { CommonHexagon } from '../look/CommonHexagon';
import { RaceText, MainTitle } from '../look/texts';
import { useRegisterToRaceChooseHeatStore } from './StoreRegisterToRaceChooseHeat';

/**
 * Has to be an observer, since it gets no props and its visibility comes from the store.
 */
export const ChooseHeatModal = observer(function ChooseHeatModal() {
  const { heats, isChooseHeatModalVisible, hideModal } = useRegisterToRaceChooseHeatStore();
  return (
    <PendrixCommonModal
      isVisible={isChooseHeatModalVisible}
      accessibilityLabel={t('Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.title')}
      okText={t('Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.button')}
      testIdOkBtn="chooseHeatOk"
      onOkPress={hideModal}
      onBackdropPress={hideModal}
    >
      <CloseIconButton onPressClose={hideModal} />
      <View style={styles.hexagons}>
        {heats.map(({ type, color, formattedSteps }) => (
          <CommonHexagon
            key={type}
            size={80}
            color={color}
            steps={formattedSteps}
            borderColor={theme.surface}
            style={styles.overlapping}
          />
        ))}
      </View>
      <MainTitle fontSize={20}>{t('Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.title')}</MainTitle>
      <RaceText>{t('Halvren:Race:registerToRaceChooseHeat.chooseHeatModal.description')}</RaceText>
    </PendrixCommonModal>
  );
});

/**
 * A margin of -7 on both sides makes neighbours overlap by 14, and their border in the surface
 * colour keeps them apart.
 */
const styles = StyleSheet.create({
  hexagons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 36, marginBottom: 16 },
  overlapping: { marginHorizontal: -7 },
});
