import {
  Component,
  type ComponentType,
  type ContextType,
  type ErrorInfo,
  type PropsWithChildren,
} from 'react';
import { reportCrash } from '@/services/errors/crashReports';
import { ObservableResourceHolderContext } from '@/services/observables/useObservableResourceHolder';

export interface ErrorFallbackProps {
  error: unknown;
  /** The id of the crash report. */
  eventId?: string;
  /** Renders the guarded tree again from scratch. */
  resetError(): void;
}
type ErrorBoundaryProps = PropsWithChildren<{ fallback?: ComponentType<ErrorFallbackProps> }>;
interface ErrorBoundaryState {
  crash: { error: unknown } | null;
  eventId?: string;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static override contextType = ObservableResourceHolderContext;
  override state: ErrorBoundaryState = { crash: null };

  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { crash: { error } };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ eventId: reportCrash(error, componentStack) });
  }

  resetError = () => {
    (this.context as ContextType<typeof ObservableResourceHolderContext>).forgetFailures();
    this.setState({ crash: null, eventId: undefined });
  };

  override render() {
    const { fallback: Fallback, children } = this.props;
    const { crash, eventId } = this.state;
    if (!crash) return children;
    return Fallback ? <Fallback error={crash.error} eventId={eventId} resetError={this.resetError} /> : null;
  }
}
