/** A guest as the merge needs one. */
export interface Guest {
  uid: string;
  token: string;
  names: { firstName: string; lastName: string; username: string };
}

/**
 * The right code signs the app in to the phone's account before the merge is sent. When that fails, this is the
 * only way back to the guest and the paid order; it is kept until the purchase closes.
 */
export const unmergedGuest: { current?: { phoneUid: string; guest: Guest } } = {};
