import { withQuery } from '@/core/links/buildLinks';
import { httpClient } from '@/core/server/httpClient';
import { isCurrentVersionBiggerThan, nativeVersionGates } from '@/core/versions/nativeVersion';
import { settings } from '@/platform/settings';

const UPLOAD_TIMEOUT_MS = 600_000;

/** Older installations lack the native code that films and plays. */
export const isVideoServiceSupported = () => isCurrentVersionBiggerThan(nativeVersionGates.videoRecording);

/** @provisional The service's paths, and how the app names itself to it. The log leaves out what is named a token. */
function addressOf(path: string): string {
  const { VIDEO_SERVICE_URL, ZIGGEO_TOKEN } = settings;
  if (!VIDEO_SERVICE_URL || !ZIGGEO_TOKEN) throw new Error('The video service is not configured');
  return withQuery(VIDEO_SERVICE_URL + path, { application_token: ZIGGEO_TOKEN });
}

export const getUploadUrl = () => addressOf('videos');

export const getPlaybackUrl = (videoToken: string) => addressOf(`videos/${encodeURIComponent(videoToken)}`);

interface Upload {
  url: string;
  video: FormData;
  signal: AbortSignal;
  onProgress(percentage: number): void;
}

/** Resolves to the token under which the service keeps the video. */
export async function uploadVideo({ url, video, signal, onProgress }: Upload): Promise<string> {
  const { data } = await httpClient.postForm<{ token?: string }>(url, video, {
    signal,
    timeout: UPLOAD_TIMEOUT_MS,
    onUploadProgress: ({ progress = 0 }) => onProgress(progress * 100),
  });
  if (!data.token) throw new Error('The video service gave no token');
  return data.token;
}
