import { Pedometer } from 'expo-sensors';
import BackgroundService from 'react-native-background-actions';
import type { BackgroundStepsApi } from './types';

// The service ends with its task, and all it has to do is keep the script awake.
const stayAwake = () => new Promise<void>(() => {});

export const BackgroundSteps: BackgroundStepsApi = {
  async startService({ title, text, color }) {
    if (BackgroundService.isRunning()) return;
    // Android kills an app that starts a health service without this permission.
    const { granted } = await Pedometer.requestPermissionsAsync();
    if (!granted) throw new Error('No permission to recognise physical activity.');
    await BackgroundService.start(stayAwake, {
      taskName: 'BackgroundSteps',
      taskTitle: title,
      taskDesc: text,
      taskIcon: { name: 'ic_launcher_foreground', type: 'mipmap' },
      color,
      foregroundServiceType: ['health'],
    });
  },
  stopService: () => BackgroundService.stop(),
  async updateNotification(text) {
    if (BackgroundService.isRunning()) await BackgroundService.updateNotification({ taskDesc: text });
  },
};
