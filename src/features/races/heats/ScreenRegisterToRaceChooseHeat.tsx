/*
 * Lets the user choose a heat and continue, with the price of admission under the button. Price
 * and gradient come from the loaded answer as props, while the heats, the choice and the handlers
 * come from the store: a press on a HeatItem calls chooseHeat with its index, and the observer
 * redraws with the new activeIndex and selectedHeat. A hint stands in for the bubble while no heat
 * is selected.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useFreshLoad } from '@/navigation/focus';
import { CommonImage } from '@/ui/images/CommonImage';
import { Popups } from '@/ui/overlay/Popups';
import { Siblings } from '@/ui/states/Boundary';
import { LoadState } from '@/ui/states/LoadState';
import type { HeatChoice } from '../contract';
import { CoinSentence } from '../look/CoinSentence';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, MainTitle, Note } from '../look/texts';
import { ChooseHeatModal } from './ChooseHeatModal';
import { DescriptionBubble } from './DescriptionBubble';
import { HeatItem } from './HeatItem';
import { RegisterToRaceChooseHeatProvider, useRegisterToRaceChooseHeatStore } from './StoreRegisterToRaceChooseHeat';

const ChooseHeat = observer(function ChooseHeat({ admissionPriceCoins, gradientUrl }: HeatChoice) {
  // The functions are taken off the store and called without it, so they must not depend on being
  // called as its methods.
  const { load, heats, activeIndex, selectedHeat, chooseHeat, onPressContinue } = useRegisterToRaceChooseHeatStore();
  const footer = (
    <>
      <RaceButton
        testID="continueWithHeat"
        text={t('Halvren:Race:registerToRaceChooseHeat.continueButton')}
        isLoading={load.isRefreshing}
        onPress={onPressContinue}
      />
      <View>
        <CoinSentence
          before={t('Halvren:Race:registerToRaceChooseHeat.registrationCost.description')}
          after={admissionPriceCoins}
        />
        <Note>{t('Halvren:Race:registerToRaceChooseHeat.registrationCost.description.extraInfo')}</Note>
      </View>
    </>
  );

  // The test against undefined matters because 0 is a valid index: with the first of three heats
  // chosen, that one is active and the other two are dimmed.
  return (
    <RaceBody footer={footer}>
      <MainTitle role="heading">{t('Halvren:Race:registerToRaceChooseHeat.title')}</MainTitle>
      <View role="radiogroup" style={styles.heats}>
        <Siblings subject={heats}>
          {heats.map((heat, index) => (
            <HeatItem
              key={heat.type}
              item={heat}
              isActive={index === activeIndex}
              isBlured={activeIndex !== undefined && index !== activeIndex}
              onPress={() => chooseHeat(index)}
            />
          ))}
        </Siblings>
      </View>
      {gradientUrl ? <CommonImage source={{ uri: gradientUrl }} widthPercentage={100} ratio={11.8235} /> : null}
      {selectedHeat ? (
        <DescriptionBubble heat={selectedHeat} />
      ) : (
        <RaceText>{t('Halvren:Race:registerToRaceChooseHeat.hint')}</RaceText>
      )}
    </RaceBody>
  );
});

function Content() {
  const { load } = useRegisterToRaceChooseHeatStore();
  useFreshLoad(load);
  return <LoadState load={load}>{(choice) => <ChooseHeat {...choice} />}</LoadState>;
}

/**
 * The modal stands beside Content, not in it, so it is mounted whatever the load state, but it
 * stays inside the provider because it reads the same store.
 */
export function ScreenRegisterToRaceChooseHeat() {
  return (
    <RegisterToRaceChooseHeatProvider>
      <RaceScreen isBack title={t('Halvren:Race:registerToRaceScreen.TopBar')}>
        <Content />
        <Popups>
          <ChooseHeatModal />
        </Popups>
      </RaceScreen>
    </RegisterToRaceChooseHeatProvider>
  );
}

/**
 * The margin of -12 lets the row reach 12 past its usual edge on each side, which leaves more room
 * before the heats wrap.
 */
const styles = StyleSheet.create({
  heats: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 2,
    rowGap: 16,
    marginHorizontal: -12,
  },
});
