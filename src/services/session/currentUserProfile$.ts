import { userProfile$ } from '@/services/profiles/userProfile$';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

export const currentUserProfile$ = skipForUnauthenticatedUsers(userProfile$, null);
