import type { Profile } from '@/domain/profile/Profile';

/** What a person has typed about themselves so far, shared by the pages that ask for it. */
export type SignUpData = Required<Pick<Profile, 'firstName' | 'lastName' | 'email' | 'username'>>;

export const emptySignUpData: SignUpData = { firstName: '', lastName: '', email: '', username: '' };
