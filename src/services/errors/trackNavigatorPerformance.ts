import { withCrashReports } from './crashReports';

/** How long a page takes to open is measured by the container that opens it. */
export const trackNavigatorPerformance = (container: unknown) =>
  withCrashReports((sdk) => sdk.trackNavigation(container));
