import { withCrashReports } from './crashReports';

export const setCrashUser = (uid: string | undefined) =>
  withCrashReports((sdk) => sdk.setUser(uid ? { id: uid } : null));
