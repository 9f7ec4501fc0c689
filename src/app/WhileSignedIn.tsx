import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** For a watcher that loads on demand: a visitor never loads it, and the app runs on if its script is lost. */
export const WhileSignedIn = ({ children }: PropsWithChildren) =>
  useCurrentUserId() && <ErrorBoundary>{children}</ErrorBoundary>;
