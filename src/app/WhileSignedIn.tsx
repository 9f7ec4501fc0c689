import type { PropsWithChildren } from 'react';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** For lazily loaded children: signed-out visitors never load them, and a failed download doesn't break the app. */
export const WhileSignedIn = ({ children }: PropsWithChildren) =>
  useCurrentUserId() && <ErrorBoundary>{children}</ErrorBoundary>;
