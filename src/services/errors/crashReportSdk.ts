import * as Sentry from '@sentry/react-native';
import type { CrashReportSdk } from './CrashReportSdkType';

const withoutNativeRequests = { enableNetworkBreadcrumbs: false };
const navigation = Sentry.reactNavigationIntegration();

export const sdk: CrashReportSdk = {
  // On iPhones, the native SDK would record each request with its query, and add it to reports without filtering it.
  init: (options) => Sentry.init({ ...options, ...withoutNativeRequests, integrations: [navigation] }),
  captureException: Sentry.captureException,
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  trackNavigation: (container) => navigation.registerNavigationContainer(container),
  crashNatively: Sentry.nativeCrash,
};
