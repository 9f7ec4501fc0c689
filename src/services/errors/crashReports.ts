import type { Event } from '@sentry/react';
import { memoize } from '@/services/async/memoize';
import { retry } from '@/services/async/retry';
import { makeDebug } from '@/services/debug';
import { appEnvironment } from '@/services/environment';
import type { CrashReportSdk } from './CrashReportSdkType';
import { hideQueries } from './hideQueries';

/** The URL to which crash reports are sent. Without it no SDK is loaded, and nothing leaves the device. */
const dsn = appEnvironment.sentryDsn;
const debug = makeDebug('crash-reports', !dsn);

const cleanEvent = <Sent extends Event>(event: Sent): Sent => {
  const { request, contexts, spans } = event;
  return Object.assign(event, hideQueries({ request, contexts, spans }));
};

const load = async () => {
  const { sdk } = await import('./crashReportSdk');
  sdk.init({
    dsn,
    environment: appEnvironment.env,
    release: appEnvironment.version,
    tracesSampleRate: 0.1,
    beforeSend: cleanEvent,
    beforeSendTransaction: cleanEvent,
    beforeBreadcrumb: (breadcrumb) => {
      const { data, message } = breadcrumb;
      return Object.assign(breadcrumb, hideQueries({ data, message }));
    },
  });
  return sdk;
};
/**
 * Tries for about a minute. Calls wait during this time, because some happen only once, such as setting the user's id.
 */
const loadSdk = memoize(() => retry(load, 8));

/** Calls `use` once the SDK has loaded, in the order of the calls. Does nothing in a build without a `dsn`. */
export const withCrashReports = (use: (sdk: CrashReportSdk) => void) => {
  if (!dsn) return;
  loadSdk()
    .then(use)
    .catch((failure) => debug.error('%s', failure));
};

/** Reports an error, or only logs it in a build without a `dsn`. Returns the id by which the report can be found. */
export const reportCrash = (error: unknown, componentStack?: string | null): string => {
  const id = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');
  debug.error('%s %s', id, error);
  withCrashReports((sdk) =>
    sdk.captureException(error, {
      event_id: id,
      captureContext: { contexts: { react: { componentStack } } },
    }),
  );
  return id;
};
