import { t } from '@/core/i18n/t';
import { isIos } from '@/platform/device';
import breathing from '@/resources/animations/breathing.json';
import { getServedAnimation } from '@/ui/served/servedAnimation';

interface CaptionLayer {
  nm: string;
  t: { d: { k: [{ s: { t: string } }] } };
}

function withCaption(layer: CaptionLayer, text: string): CaptionLayer {
  const [first] = layer.t.d.k;
  return { ...layer, nm: text, t: { ...layer.t, d: { ...layer.t.d, k: [{ ...first, s: { ...first.s, t: text } }] } } };
}

/** The breathing animation. On Android it keeps the file's own captions. */
export async function getBreathingAnimation(): Promise<object> {
  const file = await getServedAnimation('breathing', breathing);
  if (!isIos()) return file;

  const { layers } = file as { layers: [exhale: CaptionLayer, inhale: CaptionLayer, ...others: object[]] };
  const [exhale, inhale, ...others] = layers;
  const captions = [
    withCaption(exhale, t('Mindfulness:animation.exhale')),
    withCaption(inhale, t('Mindfulness:animation.inhale')),
  ];
  return { ...file, layers: [...captions, ...others] };
}
