import { StoreType } from '@/domain/enums/users';
import { isSeller } from './isSeller';
import type { Profile } from './Profile';

export const isCreatorProfile = (profile: Profile | null | undefined) =>
  Boolean(profile) && isSeller(profile ?? {}) && profile?.storeType === StoreType.Creator;
