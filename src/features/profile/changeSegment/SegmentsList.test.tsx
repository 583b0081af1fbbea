import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { SegmentsList } from './SegmentsList';
import { ChangeSegmentStoreProvider } from './StoreChangeSegment';

// Android gives "busy" as the whole description of what has no label.
test('a screen reader hears which company is being chosen', async () => {
  jest.useFakeTimers();
  const { server } = setUpApp({ edition: 'CORVENA_ORG' });
  const deliver = server.holdAnswer('screens/changeSegment/changeSegment');
  await renderPopup(
    <ChangeSegmentStoreProvider companies={[{ segment_id: 102, name: 'Harbour Foods' }]}>
      <SegmentsList />
    </ChangeSegmentStoreProvider>,
  );
  // A button that has just come up ignores the second tap of a pair.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await fireEvent.press(screen.getByTestId('segmentListItem'));
  expect(screen.getByLabelText('Harbour Foods')).toBeBusy();
  await act(async () => deliver());
});
