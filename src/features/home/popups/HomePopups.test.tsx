import { act } from '@testing-library/react-native';
import { setConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { quietHome } from '@test/quietHome';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { HomePopups } from './HomePopups';

const GIFT = 'screens/giftCode/activateGiftCode';

test('a home loads again when a change got no answer, and when the connection is back', async () => {
  const { server } = setUpApp();
  const onResume = jest.fn(() => httpCall(GIFT, { giftCode: 'SENT BY THE HOME' }).catch(() => undefined));
  await renderPopup(<HomePopups {...quietHome} popups={{}} onResume={onResume} />);
  expect(onResume).not.toHaveBeenCalled();

  // The home's own calls may get no answer either, which must not send it round and round.
  server.fail(GIFT, 'drop');
  await act(() => httpCall(GIFT, { giftCode: 'GIFT' }).catch(() => undefined));
  expect(onResume).toHaveBeenCalledTimes(1);
  await act(() => onResume.mock.results[0]?.value);

  setConnectionUp(false);
  await act(async () => setConnectionUp(true));
  expect(onResume).toHaveBeenCalledTimes(2);
});
