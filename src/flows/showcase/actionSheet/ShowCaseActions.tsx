import { Suspense, useEffect, useImperativeHandle, useRef } from 'react';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { ErrorBoundary, type ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { lazy } from '@/components/navigation/lazy';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import type { EarlyRequest, ShowCaseActionsProps } from './WiredShowCaseActionsFlow';

const Sheet = lazy(() => import('./WiredShowCaseActionsFlow'));

interface SheetOnItsWayProps {
  earlyRequest: EarlyRequest;
  /** Set if the sheet's code failed to load. The next request to open it tries again, and so does a new connection. */
  failure?: ErrorFallbackProps;
}

/** Stands in for the sheet until its code has loaded, and keeps the last request to open a page. */
const SheetOnItsWay = ({ earlyRequest, failure }: SheetOnItsWayProps) => {
  useImperativeHandle(useShowCaseContext().actions, () => ({
    navigator: null,
    present: (...request) => {
      earlyRequest.current = request;
      failure?.resetError();
    },
    finish: () => {
      earlyRequest.current = undefined;
    },
    bottomSheetRef: () => null,
  }));
  useOnBackInTouch(() => failure?.resetError());
  const error = failure?.error;
  useEffect(() => {
    if (!error || !earlyRequest.current) return;
    earlyRequest.current = undefined;
    onErrorAlert(error);
  }, [error, earlyRequest]);
  return null;
};

/** The show's action sheet, whose code loads after the show. */
export const ShowCaseActions = (props: ShowCaseActionsProps) => {
  const earlyRequest: EarlyRequest = useRef(undefined);
  const MissingSheet = useStableRef(() => (failure: ErrorFallbackProps) => (
    <SheetOnItsWay earlyRequest={earlyRequest} failure={failure} />
  ));
  return (
    <ErrorBoundary fallback={MissingSheet}>
      <Suspense fallback={<SheetOnItsWay earlyRequest={earlyRequest} />}>
        <Sheet {...props} earlyRequest={earlyRequest} />
      </Suspense>
    </ErrorBoundary>
  );
};
