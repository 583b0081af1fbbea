import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  followsKeyboard: false,
  tabRole: Platform.OS === 'ios' ? 'button' : 'tab',
  useIsOn() {
    const [isOn, setIsOn] = useState(false);
    useEffect(() => {
      const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
      AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {});
      return () => subscription.remove();
    }, []);
    return isOn;
  },
};
