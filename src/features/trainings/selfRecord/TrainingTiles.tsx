/*
 * Draws the kinds of training as a grid of tiles, each with a picture, a title and, when known,
 * its reward. The screen supplies the titles, the look of the reward and what a tap does, while
 * coins and the busy state come from the store. The tiles must therefore be rendered below the
 * store's provider.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Spinner } from '@/ui/states/Spinner';
import { TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { WorkoutType } from '../contract';
import { TrainingPicture } from '../TrainingPicture';
import { type Workout, workouts } from '../workouts';
import { useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';

/**
 * Passed on unchanged from the grid to each tile, so one set of props shapes them all.
 */
interface Props {
  titleOf: (workout: Workout) => string;
  /** Draws what a minute of video earns. */
  Reward: ComponentType<{ coins: number }>;
  /** Puts the title on a band in the organisation's colour. */
  hasBand?: boolean;
  /**
   * The result is ignored here. The tile learns from the store that a check is running, not from
   * what this returns.
   */
  onPress: (trainingType: WorkoutType) => unknown;
}

/**
 * Each tile observes the store by itself, so a check that starts or ends can redraw the tiles
 * without the grid around them.
 */
const TrainingOptionItem = observer(function TrainingOptionItem({
  workout,
  titleOf,
  Reward,
  hasBand,
  onPress,
}: Props & { workout: Workout }) {
  const store = useTrainingSelfRecordStore();
  // Missing settings, a missing table or a missing entry all give undefined, and the tile then
  // shows no reward. A value of 0 is still passed to Reward.
  const coins = store.recordedTrainingByUserParams?.trainingCoinsByType?.[workout.type];
  const mainColor = useMainColor();
  // No challengeId is given, so the type alone decides, and only the tile that was tapped turns
  // busy.
  const isBusy = store.isChecking(workout.type);
  return (
    <Card
      testID={`trainingTile-${workout.type}`}
      // On Android "busy" would stand in place of the title.
      aria-label={isBusy ? titleOf(workout) : undefined}
      aria-busy={isBusy}
      onPress={() => onPress(workout.type)}
      style={[styles.tile, { borderColor: mainColor }]}
    >
      <View style={styles.disc}>
        <TrainingPicture trainingType={workout.type} width={48} style={isBusy && styles.waiting} />
        {isBusy && <Spinner size="large" color={mainColor} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={hasBand && [styles.band, { backgroundColor: mainColor }]}>
        <TitleBig
          numberOfLines={1}
          adjustsFontSizeToFit
          fontSize={16}
          textAlign="center"
          color={hasBand ? readableOn(mainColor) : theme.text}
        >
          {titleOf(workout)}
        </TitleBig>
      </View>
      {coins !== undefined && <Reward coins={coins} />}
    </Card>
  );
});

/** The four kinds of training, two to a row. */
export function TrainingTiles(props: Props) {
  // The key and the workout differ from tile to tile; everything else is shared.
  return (
    <View style={styles.grid}>
      {workouts.map((workout) => (
        <TrainingOptionItem key={workout.type} workout={workout} {...props} />
      ))}
    </View>
  );
}

/**
 * Used twice on purpose: as the tile's side padding and, negated, as the band's side margin. The
 * two cancel out, so the band reaches the tile's border; changing only one of them would leave a
 * gap or an overhang.
 */
const TILE_INSET = 6;

/**
 * Two tiles at 40% fit in a row with the gap of 12 on ordinary widths, but a third would need 120%
 * and wraps. flexGrow then stretches the pair over the space that is left.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: TILE_INSET,
    paddingVertical: 14,
    borderWidth: 1,
  },
  band: {
    alignSelf: 'stretch',
    marginHorizontal: -TILE_INSET,
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 5,
  },
  waiting: { opacity: 0.25 },
  disc: { padding: 12, marginBottom: 2, borderRadius: 36, backgroundColor: theme.tint },
});
