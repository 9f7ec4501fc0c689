/*
 * Gives the states of seller applications, both for selling in the app and for joining a show
 * event. The first set is shared by several item and response names, while the edit request has a
 * narrower set of its own.
 */
import type { WordOf } from './WordOf';

export const ApplicationStatus = {
  Submitted: 'submitted',
  Approved: 'approved',
  Rejected: 'rejected',
} as const;
export type ApplicationStatus = WordOf<typeof ApplicationStatus>;
export {
  ApplicationStatus as AppSellerApplicationItemStatusEnum,
  ApplicationStatus as AppSellerApplicationResponseDataStatusEnum,
  ApplicationStatus as BaseAppSellerApplicationItemStatusEnum,
};

/**
 * Leaves out 'submitted', so an edit can express a decision but not a return to the starting
 * state.
 */
export const EditAppSellerApplicationRequestStatusEnum = {
  Approved: 'approved',
  Rejected: 'rejected',
} as const;
export type EditAppSellerApplicationRequestStatusEnum = WordOf<
  typeof EditAppSellerApplicationRequestStatusEnum
>;

/**
 * The undecided state is 'pending' here and 'submitted' in ApplicationStatus.
 */
export const SearchShowEventSellerApplicationsItemStatusEnum = {
  Approved: 'approved',
  Pending: 'pending',
  Rejected: 'rejected',
} as const;
export type SearchShowEventSellerApplicationsItemStatusEnum = WordOf<
  typeof SearchShowEventSellerApplicationsItemStatusEnum
>;
