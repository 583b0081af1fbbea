import type { PressableProps } from 'react-native';

/** For a button: how far a finger may slide off it, beyond what React Native allows, and still press it. */
export type UsePressRetention = () => PressableProps['pressRetentionOffset'];
