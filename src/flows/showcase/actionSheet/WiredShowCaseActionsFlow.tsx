import { Suspense, useCallback } from 'react';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { ShowIsOverMonitor } from '@/flows/showcase/showEnd/ShowIsOverMonitor';
import { AutoShowActions } from './AutoShowActions';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

interface WiredShowCaseActionsFlowProps {
  /** Another show of the row is on view. */
  isHidden: boolean;
  /** The viewer knows that the show is over. */
  viewingPastShow?: boolean;
}

const WiredShowCaseActionsFlow = ({ isHidden, viewingPastShow }: WiredShowCaseActionsFlowProps) => {
  const { actions, isPresentingActions } = useShowCaseContext();
  const onPresent = useCallback(() => isPresentingActions.next(true), [isPresentingActions]);
  const onDismiss = useCallback(() => isPresentingActions.next(false), [isPresentingActions]);
  return (
    <>
      <Suspense>
        <ShowCaseActionsFlow ref={actions} onPresent={onPresent} onDismiss={onDismiss} />
      </Suspense>
      {!isHidden && !viewingPastShow && <ShowIsOverMonitor />}
      {!isHidden && (
        <Suspense>
          <AutoShowActions />
        </Suspense>
      )}
    </>
  );
};
export default WiredShowCaseActionsFlow;
