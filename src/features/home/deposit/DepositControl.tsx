/*
 * Wraps whatever its caller draws in a button that deposits the available steps. It reads the
 * home's store for its spoken label and busy state, and leaves the deposit itself to
 * performDepositStepsFromStepsBuckets.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { performDepositStepsFromStepsBuckets } from '@/features/steps/deposit/performDeposit';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';

interface Props extends PropsWithChildren {
  testID: string;
  style?: StyleProp<ViewStyle>;
  /** Runs before the deposit. */
  onPress?: () => void;
}

/** The button that turns the available steps into coins, with whatever face its home gives it. */
export const DepositControl = observer(function DepositControl({ onPress, ...props }: Props) {
  const rootStore = useRootStore();
  // Steps not yet known are read out as 0.
  const { isDepositBlocked, availableStepsForDeposit = 0 } = rootStore.screens.storeHome;
  return (
    <PlatformTouchable
      {...props}
      accessibilityLabel={t('Home:stepsConverterButton.alt', { steps: formatSteps(availableStepsForDeposit) })}
      aria-busy={isDepositBlocked}
      onPress={() => {
        // The caller's own handler comes first and is not awaited, so a promise it returns does
        // not hold up the deposit.
        onPress?.();
        return performDepositStepsFromStepsBuckets(rootStore);
      }}
    />
  );
});
