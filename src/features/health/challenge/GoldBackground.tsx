/*
 * Lays a gold gradient under its children, with the operator's picture between the two.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { MEROVA_GOLD_5, YELLOW_SAND } from '@/editions/colors';
import type { ServedPictureName } from '@/editions/served/all';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';

interface Props extends ViewProps {
  /** The operator's own ground. */
  served: ServedPictureName;
}

/** The ground of everything that belongs to a challenge's reward. */
export function GoldBackground({ served, style, children, ...viewProps }: Props) {
  return (
    <Gradient colorFrom={YELLOW_SAND} colorTo={MEROVA_GOLD_5} style={[styles.ground, style]} {...viewProps}>
      <ServedPicture name={served} standIn={null} />
      {children}
    </Gradient>
  );
}

/**
 * Clips the picture to the ground's edges.
 */
const styles = StyleSheet.create({ ground: { overflow: 'hidden' } });
