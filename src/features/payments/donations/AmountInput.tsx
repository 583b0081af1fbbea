import { useRef } from 'react';
import { t } from '@/core/i18n/t';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';

/** More digits than any balance has, and few enough to stay an exact number. */
const MAX_DIGITS = 9;

interface Props {
  value: string;
  onChangeText: (text: string) => void;
}

/** Takes whole coins: whoever types "12.5" gives 12, and not 125. */
export function AmountInput({ value, onChangeText }: Props) {
  const label = t('activeDonation:DonateTextInput');
  const isPastPoint = useRef(false);

  const change = (text: string) => {
    const [coins = '', fraction] = text.split('.');
    const isAdded = value !== '' && text.startsWith(value) && text.length > value.length;
    if (isAdded && isPastPoint.current) return;
    isPastPoint.current = fraction !== undefined;
    if (coins !== value) onChangeText(coins);
  };

  return (
    <PendrixTextInput
      value={value}
      onChangeText={change}
      onBlur={() => (isPastPoint.current = false)}
      placeholder={label}
      accessibilityLabel={label}
      keyboardType="number-pad"
      maxLength={MAX_DIGITS}
      testID="coinsToDonate"
    />
  );
}
