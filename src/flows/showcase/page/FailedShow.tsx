import type { ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import { SwipeArea } from '@/flows/showcase/room/SwipeArea';

/** Shown instead of a show that failed to load. The user can still swipe to the next one. */
export const FailedShow = (failure: ErrorFallbackProps) => (
  <SwipeArea style={{ flex: 1 }}>
    <ErrorFallback {...failure} />
  </SwipeArea>
);
