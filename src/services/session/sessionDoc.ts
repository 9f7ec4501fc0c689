import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';

/** Where a user's session on one device is written down. */
export const sessionDoc = (uid: string, sessionId: string) =>
  userPrivateProfileDoc(uid).collection('sessions').doc(sessionId);
