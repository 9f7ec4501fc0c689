import { cloud } from '@/services/cloud';

/** The signed-in user's id at this moment. */
export const currentUserId = () => cloud.auth.currentUser?.uid;
