import { cloud } from '@/services/cloud';

export const getCurrentUser = () => cloud.auth.currentUser;
