import type { Breadcrumb } from '@sentry/react';
import { withCrashReports } from './crashReports';

/** Records a step, which the next crash report will list. */
export const addBreadcrumb = (breadcrumb: Pick<Breadcrumb, 'type' | 'category' | 'message' | 'data'>) =>
  withCrashReports((sdk) => sdk.addBreadcrumb(breadcrumb));
