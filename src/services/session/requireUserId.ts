import { currentUserId } from './currentUserId';

/** The signed-in user's id, for what nobody else can do. */
export const requireUserId = () => {
  const uid = currentUserId();
  if (!uid) throw new Error('Please sign in first.');
  return uid;
};
