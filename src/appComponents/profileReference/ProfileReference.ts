import { removePrefix } from '@/domain/basics/removePrefix';

/** Identifies a profile by its id, by the username, or by the code in its store's URL. */
export type ProfileReference =
  | { type: 'uid'; uid: string }
  | { type: 'username'; username: string }
  | { type: 'sellerUrlCode'; sellerUrlCode: string };

/** The route parameters that identify a page's profile. */
export interface ProfileAddress {
  uid?: string;
  username?: string;
  sellerUrlCode?: string;
}

export const profileReferenceOf = ({
  sellerUrlCode,
  username,
  uid = '',
}: ProfileAddress): ProfileReference => {
  if (sellerUrlCode !== undefined) return { type: 'sellerUrlCode', sellerUrlCode };
  if (username !== undefined) return { type: 'username', username: removePrefix(username, '@') };
  return { type: 'uid', uid };
};

export const profileReferenceKey = (reference: ProfileReference) => {
  switch (reference.type) {
    case 'uid':
      return `uid:${reference.uid}`;
    case 'username':
      return `username:${reference.username}`;
    case 'sellerUrlCode':
      return `sellerUrlCode:${reference.sellerUrlCode}`;
  }
};
