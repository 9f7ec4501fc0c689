import { Suspense } from 'react';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { ShowCaseActionsFlow } from './ShowCaseActionsFlow';

const WiredShowCaseActionsFlow = () => {
  const { actions, isPresentingActions } = useShowCaseContext();
  return (
    <Suspense>
      <ShowCaseActionsFlow
        ref={actions}
        onPresent={() => isPresentingActions.next(true)}
        onDismiss={() => isPresentingActions.next(false)}
      />
    </Suspense>
  );
};
export default WiredShowCaseActionsFlow;
