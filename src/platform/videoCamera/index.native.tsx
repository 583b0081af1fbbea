import { CameraView } from 'expo-camera';
import { useKeepAwake } from 'expo-keep-awake';
import { useImperativeHandle, useRef } from 'react';
import { VIDEO_FIELD, type VideoCameraProps } from './types';

declare global {
  interface FormData {
    /** A phone's form takes a file by its address, and streams it from the disk. */
    append(field: string, file: { uri: string; name: string; type: string }): void;
  }
}

function toForm(uri: string): FormData {
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  const form = new FormData();
  form.append(VIDEO_FIELD, { uri, name, type: name.endsWith('.mov') ? 'video/quicktime' : 'video/mp4' });
  return form;
}

/** The front camera's picture. It films in low quality, which keeps the upload short. */
export function VideoCamera({ onReady, onError, style, ref }: VideoCameraProps) {
  const camera = useRef<CameraView>(null);
  // Nobody touches the phone during a training, and a locked screen would cut the filming short.
  useKeepAwake();

  useImperativeHandle(ref, () => ({
    async film(maxDuration) {
      const video = await camera.current?.recordAsync({ maxDuration });
      if (!video) throw new Error('The camera gave no video');
      return toForm(video.uri);
    },
    stop: () => camera.current?.stopRecording(),
  }));

  return (
    <CameraView
      ref={camera}
      mode="video"
      facing="front"
      videoQuality="480p"
      onCameraReady={onReady}
      onMountError={({ message }) => onError(new Error(message))}
      style={style}
    />
  );
}
