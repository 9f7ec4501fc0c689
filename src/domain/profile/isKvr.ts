import type { Profile } from './Profile';

/** The marketplace's own staff. */
export const isKvr = ({ badges }: Pick<Profile, 'badges'>) => badges?.staff;
