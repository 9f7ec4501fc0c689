import { useMemo } from 'react';
import { type ProfileAddress, profileReferenceOf } from '@/appComponents/profileReference/ProfileReference';

/** The same record as long as the page's address names the same profile. */
export const useProfileReferenceFromProps = ({ sellerUrlCode, username, uid }: ProfileAddress) =>
  useMemo(() => profileReferenceOf({ sellerUrlCode, username, uid }), [sellerUrlCode, username, uid]);
