import * as Sentry from '@sentry/react-native';
import type { CrashReportSdk } from './CrashReportSdkType';

const navigation = Sentry.reactNavigationIntegration();

export const sdk: CrashReportSdk = {
  init: (options) => Sentry.init({ ...options, integrations: [navigation] }),
  captureException: Sentry.captureException,
  setUser: Sentry.setUser,
  addBreadcrumb: Sentry.addBreadcrumb,
  trackNavigation: (container) => navigation.registerNavigationContainer(container),
  crashNatively: Sentry.nativeCrash,
};
