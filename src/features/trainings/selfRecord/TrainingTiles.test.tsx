/*
 * Checks that a training tile is announced as busy under its own title while the server's answer
 * is awaited. The real store and tiles are used, and only the answer is held back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { trainingTypes } from '../contract';
import { TrainingSelfRecordStoreProvider, useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';
import { TrainingTiles } from './TrainingTiles';

/**
 * A component of its own because the hook needs the provider above it. The method can be taken off
 * the store since the store binds it.
 */
function Tiles() {
  const { selectWorkoutToRecord } = useTrainingSelfRecordStore();
  return (
    <TrainingTiles titleOf={({ type }) => `Training ${type}`} Reward={() => null} onPress={selectWorkoutToRecord} />
  );
}

// Android gives "busy" as the whole description of what has no label.
test('a screen reader hears which training is being looked up', async () => {
  const { server } = setUpApp();
  // Holding the answer keeps the check running while the tile is examined. It is delivered at the
  // end inside act, so that the resulting updates are handled before the test finishes.
  const deliver = server.holdAnswer('screens/trainingsSelfRecorded/getIsAllowedRecord');
  await renderPopup(
    <TrainingSelfRecordStoreProvider>
      <Tiles />
    </TrainingSelfRecordStoreProvider>,
  );
  await fireEvent.press(screen.getByTestId(`trainingTile-${trainingTypes.HIIT}`));
  expect(screen.getByLabelText(`Training ${trainingTypes.HIIT}`)).toBeBusy();
  await act(async () => deliver());
});
