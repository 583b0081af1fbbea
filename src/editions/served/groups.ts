import { picture } from './types';

export const groupsPictures = {
  leaveGroup: picture('Merova: leaving a group', 'Merova/leave_group.png', 1.01, 30),
  groupPhoto: picture('Corvena: a group without a picture, enlarged', 'corvena_org/group_big_avatar_4x.png', 1, 40),
  groupPhotoCamera: picture('Corvena: changing a group’s picture', 'corvena_org/group_big_camera_icon.png', 1, 10),
  kestraneGroups: picture(
    'Kestrane: community, the way to the groups',
    'assets/groups_small_icon_kestrane_01.png',
    1,
    10.6,
  ),
  kestraneGroup: picture('Kestrane: a group without a picture', 'assets/kestrane/kestrane_group_icon.png', 1, 12),
  kestraneAllMembers: picture(
    'Kestrane: the group of all members',
    'assets/kestrane/groups_all_kestrane_icon.png',
    1,
    12,
  ),
  kestraneFriends: picture('Kestrane: the groups, without any', 'assets/kestrane_groups_img_01.png', 1.4, 50),
};
