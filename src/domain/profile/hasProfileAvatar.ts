import type { Profile } from './Profile';

export const hasProfileAvatar = ({ avatar }: Pick<Profile, 'avatar'>) => Boolean(avatar);
