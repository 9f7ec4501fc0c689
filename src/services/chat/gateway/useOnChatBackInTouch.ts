import { useEffect } from 'react';
import { merge } from 'rxjs';
import { returnToForeground$ } from '@/services/async/returnToForeground$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useChatGatewayContext } from './ChatGatewayContext';

/** Catches up on what the gateway has not brought: what was said before it was connected, or while the app was away. */
export const useOnChatBackInTouch = (catchUp: () => unknown) => {
  const { listening$ } = useChatGatewayContext();
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const following = merge(returnToForeground$, listening$).subscribe(() => void latest());
    return () => following.unsubscribe();
  }, [listening$, latest]);
};
