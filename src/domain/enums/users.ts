/*
 * Passes on the API's user and store types and defines the words for deleting an account.
 */
import { UserType } from '@/api/enums/users';
import type { WordOf } from '@/api/enums/WordOf';

export { Role as UserRole } from '@/api/enums/permissions';
export { CategorizedResourceItemResourceTypeEnum as CategorizedResourceType } from '@/api/enums/shows';
export { StoreType } from '@/api/enums/users';

/**
 * `seller` and `verifiedSeller` are separate values, so a check for any seller must test both.
 */
export const ProfileUserType = {
  guest: UserType.Guest,
  normal: UserType.Normal,
  seller: UserType.Seller,
  verifiedSeller: UserType.VerifiedSeller,
} as const;
export type ProfileUserType = WordOf<typeof ProfileUserType>;

export const DeleteAccountApplicationStatus = {
  approved: 'approved',
  pending: 'pending',
  rejected: 'rejected',
} as const;
export type DeleteAccountApplicationStatus = WordOf<typeof DeleteAccountApplicationStatus>;
