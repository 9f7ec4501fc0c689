import type { ReactElement } from 'react';
import { Avatar, type AvatarProps } from './Avatar';

/** Throws unless the child is an `Avatar`: a ring takes its size from the avatar's properties. */
export const checkChildType = (ringName: string, child: ReactElement<AvatarProps>) => {
  if (child.type !== Avatar) throw new Error(`[${ringName}] only support Avatar as child`);
};
