import { act } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { useKeepAwake } from '@/platform/videoCamera/keepAwake';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { RecorderView } from './RecorderView';
import { VideoRecorder } from './VideoRecorder';

jest.mock('@/platform/videoCamera/keepAwake', () => ({ useKeepAwake: jest.fn() }));

test('the screen is kept on while a video is being sent', async () => {
  setUpApp();
  const recorder = new VideoRecorder();
  await renderPopup(<RecorderView recorder={recorder} isBusy />);
  expect(useKeepAwake).not.toHaveBeenCalled();
  await act(async () => runInAction(() => (recorder.uploadPercentage = 10)));
  expect(useKeepAwake).toHaveBeenCalled();
});
