/*
 * Draws the round control that shows how many steps can be deposited and wraps it in
 * `DepositControl`, which is given no press handler here. The count and the blocked state come
 * from the store shared by the homes, the fetching state from Tuslan's own. Where the circle sits
 * depends on whether a served picture of the menu exists.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import arrows from '@/resources/pictures/home/conversion-arrows.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { useServedSource } from '@/ui/served/useServedSource';
import { DepositControl } from '../deposit/DepositControl';
import { BigFigureText, RegularText } from '../header/texts';
import { useStoreHome } from '../store/useStoreHome';
import { placeOnPicture } from './geometry';
import { useHomeTuslanStore } from './HomeTuslanStore';

/**
 * `SERVED_DEPOSIT_ROOM` in the geometry file is worked out from the same `scale(112)`, so the two
 * have to change together or the room under the picture no longer fits the circle.
 */
const SIZE = scale(112);
const INSET = scale(14);

/** Tuslan's deposit circle, at the foot of the circles menu. */
export const StepsConversion = observer(function StepsConversion() {
  // A count that is not known yet shows as 0. While the deposit is blocked, a spinner takes the
  // place of both the number and its label.
  const { isDepositBlocked, availableStepsForDeposit = 0 } = useStoreHome();
  // The arrows are left out during a fetch and come back when it ends, whether or not there is a
  // count.
  const { isFetching } = useHomeTuslanStore().load;
  // The served picture is the same in every language, so on it the circle keeps to the physical
  // right. Without it the circle follows the reading direction: 14 scaled units from the left in a
  // left-to-right language, from the right in a right-to-left one.
  const isOnPicture = useServedSource('tuslanCircles', undefined) !== undefined;
  return (
    <DepositControl
      testID="stepsConversion"
      style={[styles.circle, isOnPicture ? placeOnPicture({ fromRight: INSET }) : { start: INSET }]}
    >
      {!isFetching && <CommonImage source={arrows} style={StyleSheet.absoluteFill} />}
      {isDepositBlocked ? (
        <ActivityIndicator aria-hidden color={TEXT_WHITE} />
      ) : (
        <>
          <BigFigureText fontSize={20}>{formatWithCommas(availableStepsForDeposit)}</BigFigureText>
          <RegularText isCentered style={styles.label}>
            {t('HomeTuslan:circles.center.conversion.label', { count: availableStepsForDeposit })}
          </RegularText>
        </>
      )}
    </DepositControl>
  );
});

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    bottom: 0,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TUSLAN_DARK_BLUE,
    boxShadow: theme.shadow.raised,
  },
  label: { maxWidth: '62%' },
});
