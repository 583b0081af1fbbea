/*
 * Describes the pictures around groups: leaving one, its photo, and the icons of lists and empty
 * states. An entry whose own path is undefined has an address only for the clients it lists; for
 * others `findServedPicture` gives the measures without an address.
 */
import { picture } from './types';

/**
 * A variant replaces just the fields it names. `leaveGroup` changes file, ratio and width for
 * MEROVA, to 1.01 and 30 from 1.137 and 23, while `groupIcon` gives KESTRANE a path and keeps
 * ratio 1 and width 12.
 */
export const groupsPictures = {
  leaveGroup: picture('Leaving a group', 'modalLeaveGroupImg.png', 1.137, 23, {
    editions: { MEROVA: { path: 'Merova/leave_group.png', ratio: 1.01, widthPercentage: 30 } },
  }),
  groupPhoto: picture('Corvena: a group without a picture, enlarged', 'corvena_org/group_big_avatar_4x.png', 1, 40),
  groupPhotoCamera: picture('Corvena: changing a group’s picture', 'corvena_org/group_big_camera_icon.png', 1, 10),
  communityGroups: picture('Community: beside “My groups”', undefined, 1, 10.6, {
    clients: {
      KESTRANE: { path: 'assets/groups_small_icon_kestrane_01.png' },
      HALVREN: { path: 'halvren_all_users.png' },
    },
  }),
  groupIcon: picture('A group without a picture', undefined, 1, 12, {
    clients: { KESTRANE: { path: 'assets/kestrane/kestrane_group_icon.png' } },
  }),
  allMembersIcon: picture('The group of all members', undefined, 1, 12, {
    clients: { KESTRANE: { path: 'assets/kestrane/groups_all_kestrane_icon.png' } },
  }),
  noGroups: picture('Community: someone without a group', undefined, 1.4, 50, {
    clients: { KESTRANE: { path: 'assets/kestrane_groups_img_01.png' } },
  }),
};
