import { withCrashReports } from './crashReports';

/** Whose reports the next ones are; nobody's without an id. */
export const setCrashUser = (uid: string | undefined) =>
  withCrashReports((sdk) => sdk.setUser(uid ? { id: uid } : null));
