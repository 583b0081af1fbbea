/*
 * Draws one heat as a radio button, in a column of name, hexagon, time limit and coins. It keeps
 * no state: its parent tells it whether it is chosen or dimmed and gets the press back.
 */
import { StyleSheet, View } from 'react-native';
import { readableOnWhite } from '@/editions/contrast';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { directionStyles } from '@/ui/text/direction';
import type { Heat } from '../contract';
import { CommonHexagon } from '../look/CommonHexagon';
import { raceAssets } from '../look/raceAssets';
import { RaceText, RaceStrong } from '../look/texts';
import { getTimeLimitText } from './durations';

/**
 * Scaled once, when the module loads; the hexagon and the column's width share it.
 */
const SIZE = scale(78);

interface Props {
  item: Heat;
  /**
   * While nothing is chosen, the screen passes false for both flags and the item is drawn plainly.
   */
  isActive: boolean;
  /** Another heat is chosen. */
  isBlured: boolean;
  onPress: () => void;
}

/** One heat to choose: its name, goal, time limit and reward. */
export function HeatItem({ item, isActive, isBlured, onPress }: Props) {
  // A reward of 0 shows as "+0"; an undefined one leaves the line out.
  return (
    <PlatformTouchable
      role="radio"
      aria-checked={isActive}
      testID="heat"
      style={[styles.item, isBlured && styles.dimmed]}
      onPress={onPress}
    >
      <RaceStrong fontSize={14} numberOfLines={1} color={readableOnWhite(item.color, theme.text)}>
        {item.name}
      </RaceStrong>
      <CommonHexagon size={SIZE} color={item.color} steps={item.formattedSteps} style={isActive && styles.active} />
      <Icon name="caret-down" size={16} color={item.color} />
      <View style={styles.line}>
        <CommonImage source={raceAssets.hourglass} width={15} height={15} />
        <RaceText canShrink fontSize={12}>
          {getTimeLimitText(item)}
        </RaceText>
      </View>
      {item.coinsReward !== undefined && (
        <View style={styles.line}>
          <CommonImage source={raceAssets.coinIcon} width={16} height={16} />
          <RaceStrong fontSize={14} style={directionStyles.ltr}>{`+${item.coinsReward}`}</RaceStrong>
        </View>
      )}
    </PlatformTouchable>
  );
}

/**
 * The transform enlarges the drawing but not the layout, so the neighbours do not move. At a SIZE
 * of 78 the chosen hexagon is drawn 85.8 wide in a column of 82, which is 1.9 over on each side.
 */
const styles = StyleSheet.create({
  item: { width: SIZE + 4, alignItems: 'center', gap: 3 },
  dimmed: { opacity: 0.4 },
  active: { transform: [{ scale: 1.1 }] },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
