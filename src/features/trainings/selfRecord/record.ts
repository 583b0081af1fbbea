import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import type { VideoPurpose } from '../contract';
import type { VideoRecorder } from '../video/VideoRecorder';

/** Films a video and registers it with the server. Resolves to false when the user cancels. */
export async function record(recorder: VideoRecorder, purpose: VideoPurpose, logFields: object): Promise<boolean> {
  // The token stays out of the log: it is all that is needed to watch the video.
  const log = {
    tags: 'training self record new',
    extra: { maxVideoLengthSeconds: purpose.maxVideoLength },
    extraIndexed: logFields,
  };

  sendLog({ ...log, message: 'Before record video', level: LOG_LEVEL_INFO });
  const videoToken = await recorder.record(purpose.maxVideoLength);
  if (!videoToken) {
    sendAnalyticsEvent(analyticsEvents.SELF_RECORD_USER_CANCELLED_RECORD);
    return false;
  }
  sendLog({ ...log, message: 'Finish record video' });

  extraOf(await httpCall('screens/trainingsSelfRecorded/insertRecordedTrainingByUser', { videoToken, ...purpose }));
  return true;
}
