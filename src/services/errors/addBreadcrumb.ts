import type { Breadcrumb } from '@sentry/react';
import { withCrashReports } from './crashReports';

/** A step that the next crash report tells. */
export const addBreadcrumb = (breadcrumb: Pick<Breadcrumb, 'type' | 'category' | 'message' | 'data'>) =>
  withCrashReports((sdk) => sdk.addBreadcrumb(breadcrumb));
