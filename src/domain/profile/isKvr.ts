import type { Profile } from './Profile';

/** Whether the user belongs to the marketplace's own staff. */
export const isKvr = ({ badges }: Pick<Profile, 'badges'>) => badges?.staff;
