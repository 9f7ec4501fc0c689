import type { ReactElement } from 'react';
import type { AvatarProps } from './Avatar';
import { avatarImageSizeConsts } from './avatarImageSizeConsts';

export const getChildAvatarSize = (child: ReactElement<AvatarProps>): number =>
  child.props.size ?? avatarImageSizeConsts.normal;
