import { useMemo } from 'react';
import { type ProfileAddress, profileReferenceOf } from '@/appComponents/profileReference/ProfileReference';

/** Returns the same object as long as the URL refers to the same profile. */
export const useProfileReferenceFromProps = ({ sellerUrlCode, username, uid }: ProfileAddress) =>
  useMemo(() => profileReferenceOf({ sellerUrlCode, username, uid }), [sellerUrlCode, username, uid]);
