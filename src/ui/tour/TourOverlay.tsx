import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Overlay } from '../overlay/Overlay';
import type { Spotlight } from './spotlights';
import { useZoneBox, type ZoneBox } from './TourZone';

interface Props {
  /** The name of the `TourZone` that the current step is about. */
  zone: string;
  /** The shapes to light, given the zone's place. They must not overlap. */
  getSpotlights: (box: ZoneBox) => Spotlight[];
  dimColor: string;
  /** Draws the step's explanation, in a layer as large as the window. */
  children: (box: ZoneBox | undefined) => ReactNode;
}

function outline({ x, y, width, height, radius }: Spotlight): string {
  const r = Math.min(radius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}Z`;
}

/** A step of a guided tour: the app is dimmed around one zone, and takes neither touches nor the back key. */
export function TourOverlay({ zone, getSpotlights, dimColor, children }: Props) {
  const { width, height } = useSafeAreaFrame();
  const box = useZoneBox(zone);
  const holes = box ? getSpotlights(box).map(outline).join('') : '';

  return (
    <Overlay dimColor="transparent">
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <Path d={`M0 0H${width}V${height}H0Z${holes}`} fill={dimColor} fillRule="evenodd" />
        </Svg>
      </View>
      <View role="dialog" aria-modal testID="tour" style={StyleSheet.absoluteFill}>
        {children(box)}
      </View>
    </Overlay>
  );
}
