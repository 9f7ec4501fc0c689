import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';

export const sessionDoc = (uid: string, sessionId: string) =>
  userPrivateProfileDoc(uid).collection('sessions').doc(sessionId);
