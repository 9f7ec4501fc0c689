import { type PropsWithChildren, Suspense, useState } from 'react';
import { ErrorBoundary, type ErrorFallbackProps } from '@/components/errors/ErrorBoundary';
import { FailedDialog } from '@/components/errors/FailedDialog';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { lazy } from '@/components/navigation/lazy';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { PickerUser } from '@/domain/show/showMessages';
import { defer } from '@/services/async/defer';
import { sleep } from '@/services/async/sleep';
import { useStableRef } from '@/services/observables/useStableRef';
import {
  type RandomSelectorModalController,
  RandomSelectorModalControllerContext,
  type RandomSelectorModalState,
  RandomSelectorModalStateContext,
  useRandomSelectorModalController,
} from './RandomSelectorModalContext';

const RandomSelectorModal = lazy(() => import('./RandomSelectorModal'));

const FailedDraw = (failure: ErrorFallbackProps) => (
  <FailedDialog {...failure} onClose={useRandomSelectorModalController().dismiss} />
);

const RESULT_TIME = 1500;

/** Shows the random draw of a user, over everything else in the show. */
export const RandomSelectorModalProvider = ({ children }: PropsWithChildren) => {
  const [state, setState] = useState<RandomSelectorModalState>({ type: 'inactive' });
  const controller = useStableRef((): RandomSelectorModalController => {
    const dismiss = () => setState({ type: 'inactive' });
    return {
      randomSelectUsers: (users, { interactivable = true } = {}) => {
        const selected = defer<PickerUser>();
        setState({ type: 'rolling', users, deferredSelectedUser: interactivable ? selected : undefined });
        return selected.promise;
      },
      showRandomSelectingUsers: (users) => setState({ type: 'rolling', users }),
      showRandomSelectedUser: async (user) => {
        setState({ type: 'showingResult', user });
        await sleep(RESULT_TIME);
        dismiss();
      },
      dismiss,
    };
  });
  useOnBack(controller.dismiss, state.type !== 'inactive');
  // Viewers, who only watch the draw, get no error message if it fails.
  const isDrawing = state.type === 'rolling' && Boolean(state.deferredSelectedUser);
  return (
    <RandomSelectorModalControllerContext value={controller}>
      <RandomSelectorModalStateContext value={state}>
        <AriaHiddenWhenCovered isCovered={state.type !== 'inactive'}>{children}</AriaHiddenWhenCovered>
        {state.type !== 'inactive' && (
          <ErrorBoundary fallback={isDrawing ? FailedDraw : undefined}>
            <Suspense>
              <RandomSelectorModal state={state} onClose={controller.dismiss} />
            </Suspense>
          </ErrorBoundary>
        )}
      </RandomSelectorModalStateContext>
    </RandomSelectorModalControllerContext>
  );
};
