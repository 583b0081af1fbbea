import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { useRootStore } from '@/core/rootStore';
import { Avatar } from './Avatar';
import { useUserDefaultPic } from './useUserDefaultPic';

type Props = Pick<ComponentProps<typeof Avatar>, 'size' | 'style' | 'testID'>;

/** The signed-in user's own picture, or the default one for their gender. */
export const UserAvatar = observer(function UserAvatar(props: Props) {
  const { name, userImageUrl, gender } = useRootStore().userInfoStore;
  return <Avatar name={name} uri={userImageUrl} fallback={useUserDefaultPic(gender)} {...props} />;
});
