import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Spinner } from '@/ui/states/Spinner';
import { TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { WorkoutType } from '../contract';
import { TrainingPicture } from '../TrainingPicture';
import { type Workout, workouts } from '../workouts';
import { useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';

interface Props {
  titleOf: (workout: Workout) => string;
  /** Draws what a minute of video earns. */
  Reward: ComponentType<{ coins: number }>;
  onPress: (trainingType: WorkoutType) => unknown;
}

const TrainingOptionItem = observer(function TrainingOptionItem({
  workout,
  titleOf,
  Reward,
  onPress,
}: Props & { workout: Workout }) {
  const store = useTrainingSelfRecordStore();
  const coins = store.recordedTrainingByUserParams?.trainingCoinsByType?.[workout.type];
  const mainColor = useMainColor();
  const isBusy = store.isChecking(workout.type);
  return (
    <Card
      testID={`trainingTile-${workout.type}`}
      aria-busy={isBusy}
      onPress={() => onPress(workout.type)}
      style={[styles.tile, { borderColor: mainColor }]}
    >
      <View style={styles.disc}>
        <TrainingPicture trainingType={workout.type} width={48} style={isBusy && styles.waiting} />
        {isBusy && <Spinner size="large" color={mainColor} style={StyleSheet.absoluteFill} />}
      </View>
      <TitleBig numberOfLines={1} adjustsFontSizeToFit fontSize={16} color={theme.text}>
        {titleOf(workout)}
      </TitleBig>
      {coins !== undefined && <Reward coins={coins} />}
    </Card>
  );
});

/** The four kinds of training, two to a row. */
export function TrainingTiles(props: Props) {
  return (
    <View style={styles.grid}>
      {workouts.map((workout) => (
        <TrainingOptionItem key={workout.type} workout={workout} {...props} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 14,
    borderWidth: 1,
  },
  waiting: { opacity: 0.25 },
  disc: { padding: 12, marginBottom: 2, borderRadius: 36, backgroundColor: theme.tint },
});
