import type { ReactElement } from 'react';
import { Avatar, type AvatarProps } from './Avatar';

/** Rings take their measure from the avatar inside. */
export const checkChildType = (ringName: string, child: ReactElement<AvatarProps>) => {
  if (child.type !== Avatar) throw new Error(`[${ringName}] only support Avatar as child`);
};
