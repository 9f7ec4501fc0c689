import { withCrashReports } from './crashReports';

/** Loads the SDK, which reports uncaught errors from then on. */
export const setupCrashTracking = () => withCrashReports(() => {});
