import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TEXT_WHITE } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { COIN_BUTTON_SIZE } from '@/editions/sets/measures';
import { CommonImage } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { useStoreHome } from '../store/useStoreHome';
import { chooseDepositIcon, type DepositIconKind, getThemedDepositImage } from './chooseDepositIcon';
import { BigFigureText, RegularText } from './texts';

function EmptyCoin() {
  return (
    <View>
      <CommonImage source={images.coinButtonEmpty} {...COIN_BUTTON_SIZE} />
      <ActivityIndicator aria-hidden size="large" color={TEXT_WHITE} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const ThemedCoin = observer(function ThemedCoin() {
  const picture = getThemedDepositImage(useRootStore().userInfoStore);
  const { url, ratio, widthPercentage } = picture ?? {};
  return <CommonImage source={{ uri: url }} {...COIN_BUTTON_SIZE} widthPercentage={widthPercentage} ratio={ratio} />;
});

const AvailableStepsForDepositIcon = observer(function AvailableStepsForDepositIcon() {
  const count = formatSteps(useStoreHome().availableStepsForDeposit);
  return (
    <View>
      <EditionPicture name="coinButtonUpperLogo" />
      <View style={styles.words}>
        <BigFigureText>{count}</BigFigureText>
        <RegularText>{t('home.availableStepsToConvert', { count })}</RegularText>
      </View>
    </View>
  );
});

const FACES: Record<DepositIconKind, ComponentType> = {
  empty: EmptyCoin,
  themed: ThemedCoin,
  availableSteps: AvailableStepsForDepositIcon,
  setCoin: () => <EditionPicture name="coinButtonImage" />,
  setCoinWithText: () => <EditionPicture name="coinButtonImageWithText" />,
  standard: () => <CommonImage source={images.coinButton} {...COIN_BUTTON_SIZE} />,
};

/** The coin button's picture. */
export const DepositIcon = observer(function DepositIcon() {
  const Face = FACES[chooseDepositIcon(useRootStore())];
  return <Face />;
});

const styles = StyleSheet.create({
  words: { position: 'absolute', inset: 0, paddingTop: 24, alignItems: 'center', justifyContent: 'center' },
});
