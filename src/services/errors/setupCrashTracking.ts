import { withCrashReports } from './crashReports';

/** Uncaught failures are reported from now on. */
export const setupCrashTracking = () => withCrashReports(() => {});
