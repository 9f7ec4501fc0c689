import { Suspense, useCallback } from 'react';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { AutoShowActions } from './AutoShowActions';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

/** `isHidden` while another show of the row is on view. */
const WiredShowCaseActionsFlow = ({ isHidden }: { isHidden: boolean }) => {
  const { actions, isPresentingActions } = useShowCaseContext();
  const onPresent = useCallback(() => isPresentingActions.next(true), [isPresentingActions]);
  const onDismiss = useCallback(() => isPresentingActions.next(false), [isPresentingActions]);
  return (
    <>
      <Suspense>
        <ShowCaseActionsFlow ref={actions} onPresent={onPresent} onDismiss={onDismiss} />
      </Suspense>
      {!isHidden && (
        <Suspense>
          <AutoShowActions />
        </Suspense>
      )}
    </>
  );
};
export default WiredShowCaseActionsFlow;
