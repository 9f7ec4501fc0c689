import { cloud } from '@/services/cloud';

export const currentUserId = () => cloud.auth.currentUser?.uid;
