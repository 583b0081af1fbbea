import type { TextStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import {
  MEROVA_DARK_BLUE_2,
  MEROVA_LIGHT_BLUE_6,
  MEROVA_TEXT_DARK_BLUE,
  TUSLAN_DARK_BLUE,
  TUSLAN_ORANGE,
} from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import type { ButtonProps } from '@/ui/buttons/PendrixButton';
import type { IconName } from '@/ui/Icon';

interface PaymentLook {
  text: string;
  payButton: Pick<ButtonProps, 'style' | 'textStyle'>;
  lock: { name: IconName; color: string };
  lockText: TextStyle;
}

const looks: { default: PaymentLook; TUSLAN: PaymentLook; MEROVA: PaymentLook } = {
  default: {
    text: theme.text,
    payButton: {},
    lock: { name: 'lock-closed', color: theme.textMuted },
    lockText: {},
  },
  TUSLAN: {
    text: TUSLAN_DARK_BLUE,
    payButton: { style: { alignSelf: 'center', width: 250, borderRadius: 25, backgroundColor: TUSLAN_ORANGE } },
    lock: { name: 'lock-closed-outline', color: TUSLAN_ORANGE },
    lockText: { color: TUSLAN_DARK_BLUE },
  },
  MEROVA: {
    text: MEROVA_TEXT_DARK_BLUE,
    payButton: {
      style: { alignSelf: 'center', width: 250, height: 60, borderRadius: 14, backgroundColor: MEROVA_LIGHT_BLUE_6 },
      textStyle: { color: MEROVA_DARK_BLUE_2, fontSize: 22 },
    },
    lock: { name: 'shield-checkmark', color: MEROVA_TEXT_DARK_BLUE },
    lockText: { color: MEROVA_TEXT_DARK_BLUE, fontSize: 16 },
  },
};

/** How the user's client pays by card: its button, its words and its lock. Call it in an observer. */
export const usePaymentLook = () => bySegment(useRootStore().userInfoStore.segmentId, looks);
