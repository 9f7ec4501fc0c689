import type { Breadcrumb, BrowserOptions, EventHint, User } from '@sentry/react';

type Options = Pick<
  BrowserOptions,
  | 'dsn'
  | 'environment'
  | 'release'
  | 'tracesSampleRate'
  | 'beforeSend'
  | 'beforeSendTransaction'
  | 'beforeBreadcrumb'
>;
export interface CrashReportSdk {
  init(options: Options): void;
  captureException(error: unknown, hint: EventHint): void;
  setUser(user: User | null): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  trackNavigation(container: unknown): void;
  crashNatively(): void;
}
