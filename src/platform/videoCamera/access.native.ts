/*
 * Asks for the microphone only once the camera is granted; true needs both.
 */
import { Camera } from 'expo-camera';
import type { RequestFilmingAccess } from './types';

export const requestFilmingAccess: RequestFilmingAccess = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted && (await Camera.requestMicrophonePermissionsAsync()).granted;
