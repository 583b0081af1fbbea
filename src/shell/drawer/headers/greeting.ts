import type { TextKey } from '@/core/i18n/t';

/** The greeting for an hour of the day, 0 to 23. */
export function getGreetingKey(hour: number): TextKey {
  if (hour < 5 || hour >= 22) return 'MerovaDrawerNavigator:header.greeting5';
  if (hour < 12) return 'MerovaDrawerNavigator:header.greeting1';
  if (hour < 15) return 'MerovaDrawerNavigator:header.greeting2';
  if (hour < 19) return 'MerovaDrawerNavigator:header.greeting3';
  return 'MerovaDrawerNavigator:header.greeting4';
}
