import { isSeller } from './isSeller';
import type { Profile } from './Profile';

export const isActiveSeller = (profile: Pick<Profile, 'userType' | 'badges'>) =>
  isSeller(profile) && profile.badges?.activeSeller === true;
