/*
 * Defines who may see or do something: show permissions, user roles, message visibility and
 * default profile visibility. Each set is a const object with a type of the same name, and the
 * shared ones are exported again under the names of the items and requests that carry them. The
 * objects only supply words; no access check happens here.
 */
import type { WordOf } from './WordOf';

/**
 * A single export specifier carries both the object and the type, since they share one name, so
 * each alias below works as a value and as an annotation. A member added here becomes part of all
 * those aliases at once.
 */
export const ShowPermission = { All: 'all', Follower: 'follower', NoOne: 'no-one' } as const;
export type ShowPermission = WordOf<typeof ShowPermission>;
export {
  ShowPermission as BaseUpcomingShowItemPermissionEnum,
  ShowPermission as CreateUpcomingShowBySellerDtoPermissionEnum,
  ShowPermission as CreateUpcomingShowDtoPermissionEnum,
  ShowPermission as LiveStreamFeedItemPermissionEnum,
  ShowPermission as LiveStreamItemPermissionEnum,
  ShowPermission as LiveStreamItemWithIdPermissionEnum,
  ShowPermission as PatchUpcomingShowDtoPermissionEnum,
  ShowPermission as SearchLiveStreamItemPermissionEnum,
  ShowPermission as SearchSellerLiveStreamsStatsRequestPermissionEnum,
  ShowPermission as SearchUpcomingShowItemPermissionEnum,
  ShowPermission as SellerLiveStreamsStatsItemPermissionEnum,
  ShowPermission as UpcomingShowItemPermissionEnum,
  ShowPermission as UpcomingShowResponsePermissionEnum,
  ShowPermission as UpdateUpcomingShowDtoPermissionEnum,
  ShowPermission as SearchApiControllerSearchLiveStreamsPermissionEnum,
};

/**
 * Values of two words are hyphenated, as in 'system-admin', so a role has to be matched by its
 * value and not by its key, SystemAdmin.
 */
export const Role = {
  Moderator: 'moderator',
  Seller: 'seller',
  SystemAdmin: 'system-admin',
  User: 'user',
  Finance: 'finance',
  AgencyAdmin: 'agency-admin',
  AgencyUser: 'agency-user',
} as const;
export type Role = WordOf<typeof Role>;
export { Role as CustomUserClaimRolesEnum, Role as SearchApiControllerSearchRolesRolesEnum };

export const MessageItemWithIdVisibilityEnum = { Public: 'public', Private: 'private' } as const;
export type MessageItemWithIdVisibilityEnum = WordOf<typeof MessageItemWithIdVisibilityEnum>;

/**
 * 'all' is also a ShowPermission value, so the bare string does not tell which of the two settings
 * it came from.
 */
export const ProfileVisibility = {
  All: 'all',
  AllSeller: 'allSeller',
  AllBuyer: 'allBuyer',
  Deferred: 'deferred',
} as const;
export type ProfileVisibility = WordOf<typeof ProfileVisibility>;
export {
  ProfileVisibility as PatchPrivateProfileDtoDefaultVisibilityEnum,
  ProfileVisibility as PrivateProfileItemDefaultVisibilityEnum,
};
