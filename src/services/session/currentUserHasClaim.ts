import { getCurrentUser } from './getCurrentUser';

/** Undefined while nobody is signed in. */
export const currentUserHasClaim = async (claim: 'isGuest' | 'isKvrAdmin') => {
  const token = await getCurrentUser()?.getIdTokenResult();
  return token && token.claims[claim] === true;
};
