/*
 * Chooses the pictures that stand for groups and their members by the user's segment. Each segment
 * starts from the common set and replaces some of it, so a new picture added to common reaches all
 * of them.
 */
import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import type { SegmentId } from '@/core/segmentIds';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { kestraneImages } from '@/editions/pictures/kestraneImages';
import { bySegment } from '@/editions/segments';

/**
 * Every set must be complete except for groupJoinUser, which callers have to expect to be
 * undefined.
 */
interface GroupPictures {
  /** For a group without a picture of its own. */
  userGroupImgSrc: number;
  allUsersGroupImgSrc: number;
  groupDetailsImg: number;
  groupDetailsMemberImg: number;
  /** In place of the invitation's usual glyph. */
  groupJoinUser?: number;
}

const common: GroupPictures = {
  userGroupImgSrc: images.groupIconCommunity,
  allUsersGroupImgSrc: globe,
  groupDetailsImg: images.groupDetailsHands,
  groupDetailsMemberImg: images.groupMemberGreen,
};

/**
 * The spread comes first in each entry, so that the pictures named after it win; placed last, it
 * would put the common ones back.
 */
export const getGroupPictures = (segmentId: SegmentId) =>
  bySegment<GroupPictures>(segmentId, {
    default: common,
    KESTRANE: { ...common, userGroupImgSrc: kestraneImages.kestraneCommunityGroupsImg },
    HALVREN: {
      ...common,
      userGroupImgSrc: halvrenImages.halvrenAllUsers,
      groupDetailsImg: halvrenImages.halvrenGroupDetailsHandsImg,
      groupDetailsMemberImg: halvrenImages.halvrenGroupMemberImg,
      groupJoinUser: handshake,
    },
  });
