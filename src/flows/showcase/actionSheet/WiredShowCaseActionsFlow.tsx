import { type RefObject, Suspense, useCallback, useEffect } from 'react';
import type { ShowCaseActionsHandle } from '@/appComponents/showSheet/ShowCaseActionsHandle';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { ShowIsOverMonitor } from '@/flows/showcase/showEnd/ShowIsOverMonitor';
import { AutoShowActions } from './AutoShowActions';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

export type EarlyRequest = RefObject<Parameters<ShowCaseActionsHandle['present']> | undefined>;

export interface ShowCaseActionsProps {
  /** Another show of the row is on view. */
  isHidden: boolean;
  /** The viewer knows that the show is over. */
  viewingPastShow?: boolean;
}

interface WiredShowCaseActionsFlowProps extends ShowCaseActionsProps {
  earlyRequest: EarlyRequest;
}

const WiredShowCaseActionsFlow = ({
  isHidden,
  viewingPastShow,
  earlyRequest,
}: WiredShowCaseActionsFlowProps) => {
  const { actions, isPresentingActions } = useShowCaseContext();
  const onPresent = useCallback(() => isPresentingActions.next(true), [isPresentingActions]);
  const onDismiss = useCallback(() => isPresentingActions.next(false), [isPresentingActions]);
  useEffect(() => {
    if (earlyRequest.current) actions.current?.present(...earlyRequest.current);
    earlyRequest.current = undefined;
  }, [actions, earlyRequest]);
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
