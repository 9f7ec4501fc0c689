import type { ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import { SwipeArea } from '@/flows/showcase/room/SwipeArea';

/** Stands in a show's place; the shows beside it can still be reached. */
export const FailedShow = (failure: ErrorFallbackProps) => (
  <SwipeArea style={{ flex: 1 }}>
    <ErrorFallback {...failure} />
  </SwipeArea>
);
