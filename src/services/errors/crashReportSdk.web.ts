import * as Sentry from '@sentry/react';
import type { CrashReportSdk } from './CrashReportSdkType';

export const sdk: CrashReportSdk = {
  init: (options) => Sentry.init({ ...options, integrations: [Sentry.browserTracingIntegration()] }),
  captureException: Sentry.captureException,
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  trackNavigation: () => {}, // `browserTracingIntegration` tracks the page's URL
  crashNatively: () => {},
};
