import type { ComponentType } from 'react';
import { ErrorBoundary, type ErrorFallbackProps } from './ErrorBoundary';

/** If the component throws while rendering, the error is reported and the fallback shown, or nothing without one. */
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
