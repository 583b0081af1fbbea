import manRunning from 'fluentui-emoji/icons/flat/man-running-default.svg';
import womanWalking from 'fluentui-emoji/icons/flat/woman-walking-default.svg';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { PictureSource } from '@/ui/images/CommonImage';

/** The two walkers beside the total: the segment's own pair when it has both and asks for them. */
export function getBodies({
  segmentId,
  segmentFeatures,
  theme,
}: UserInfoStore): Record<'body1' | 'body2', PictureSource> {
  const { stepsChallange1, stepsChallange2 } = theme ?? {};
  return segmentId && segmentFeatures?.isApplyThemeColorForLeaders && stepsChallange1 && stepsChallange2
    ? { body1: { uri: stepsChallange1 }, body2: { uri: stepsChallange2 } }
    : { body1: womanWalking, body2: manRunning };
}
