import type { Edition } from '@/platform/settings/types';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { organizationsOf } from '../../people/segments';
import type { World } from '../../world';

const UNKNOWN_SEGMENT = 1;

/** A Pendrix user may move to any organisation; the others stay within their edition. */
const choicesOf = (world: World, edition: Edition) =>
  organizationsOf(world).filter((organization) => edition === 'PENDRIX' || organization.edition === edition);

export const changeSegment = defineFeature({
  signedIn: {
    'screens/changeSegment/getData': (_params, { world, edition, language }) =>
      succeed({
        segments: choicesOf(world, edition).map(({ segmentId, name }) => ({
          segment_id: segmentId,
          name: name[language],
        })),
      }),

    'screens/changeSegment/changeSegment'({ segmentId }, { world, edition, member }) {
      if (!choicesOf(world, edition).some((choice) => choice.segmentId === segmentId)) return refuse(UNKNOWN_SEGMENT);
      member.segmentId = segmentId;
      return null;
    },
  },
});
