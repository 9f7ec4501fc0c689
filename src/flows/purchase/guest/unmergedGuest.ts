/** The data of a guest that is needed for the merge with another account. */
export interface Guest {
  uid: string;
  token: string;
  names: { firstName: string; lastName: string; username: string };
}

/**
 * The right SMS code signs in to an account of the phone number, which is then merged with the guest's. If the merge
 * fails, this is the only way back to the guest and the paid order, so it is kept until the purchase is closed.
 */
export const unmergedGuest: { current?: { phoneUid: string; guest: Guest } } = {};
