import { t } from '@/core/i18n/t';
import { httpClient } from '@/core/server/httpClient';
import { isIos } from '@/platform/device';
import { settings } from '@/platform/settings';

const PATH = 'segment/halvren/mindfulness/breathAnimation.json';

interface CaptionLayer {
  nm: string;
  t: { d: { k: [{ s: { t: string } }] } };
}

function setCaption(layer: CaptionLayer, text: string) {
  layer.nm = text;
  layer.t.d.k[0].s.t = text;
}

/** The breathing animation, fetched without the app's headers. On Android it keeps the file's own captions. */
export async function getAnimationFromS3(): Promise<object> {
  const url = `${settings.CONTENT_URL ?? ''}${PATH}`;
  const { data } = await httpClient.get<{ layers: [exhale: CaptionLayer, inhale: CaptionLayer] }>(url);
  const [exhale, inhale] = data.layers;
  if (isIos()) {
    setCaption(exhale, t('Mindfulness:animation.exhale'));
    setCaption(inhale, t('Mindfulness:animation.inhale'));
  }
  return data;
}
