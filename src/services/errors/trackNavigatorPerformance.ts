import { withCrashReports } from './crashReports';

/** Lets the crash-report SDK measure how long this navigation container takes to open its pages. */
export const trackNavigatorPerformance = (container: unknown) =>
  withCrashReports((sdk) => sdk.trackNavigation(container));
