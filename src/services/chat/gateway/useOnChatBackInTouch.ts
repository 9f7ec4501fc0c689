import { useEffect } from 'react';
import { merge } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useChatGatewayContext } from './ChatGatewayContext';

/** Calls `catchUp` when events may have been missed: after the gateway connects, and on return to the foreground. */
export const useOnChatBackInTouch = (catchUp: () => unknown) => {
  const { listening$ } = useChatGatewayContext();
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const following = merge(returnToForeground$, listening$).subscribe(() => void latest());
    return () => following.unsubscribe();
  }, [listening$, latest]);
};
