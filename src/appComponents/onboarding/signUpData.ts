import type { Profile } from '@/domain/profile/Profile';

/** What the user has entered in the sign-up so far, shared by its pages. */
export type SignUpData = Required<Pick<Profile, 'firstName' | 'lastName' | 'email' | 'username'>>;

export const emptySignUpData: SignUpData = { firstName: '', lastName: '', email: '', username: '' };
