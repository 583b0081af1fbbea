import type { ViewProps } from 'react-native';
import { MEROVA_GOLD_5, YELLOW_SAND } from '@/editions/colors';
import { Gradient } from '@/ui/layout/Gradient';

/** The ground of everything that belongs to a challenge's reward. */
export function GoldBackground(props: ViewProps) {
  return <Gradient colorFrom={YELLOW_SAND} colorTo={MEROVA_GOLD_5} {...props} />;
}
