import { currentUserId } from './currentUserId';

export const requireUserId = () => {
  const uid = currentUserId();
  if (!uid) throw new Error('Please sign in first.');
  return uid;
};
