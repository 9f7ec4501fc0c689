import type { ComponentType } from 'react';
import { ErrorBoundary, type ErrorFallbackProps } from './ErrorBoundary';

/** A failure while rendering is reported, and the fallback stands in its place: nothing without one. */
export const withErrorBoundary =
  <Props extends object>(
    Guarded: ComponentType<Props>,
    { fallback }: { fallback?: ComponentType<ErrorFallbackProps> } = {},
  ) =>
  (props: Props) => (
    <ErrorBoundary fallback={fallback}>
      <Guarded {...props} />
    </ErrorBoundary>
  );
