import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { joinedShows$ } from '@/services/shows/joinedShows$';

/** The browser's Back arrives as a reset to the state before. */
const waysBack = ['GO_BACK', 'POP', 'RESET'];

/**
 * Gives what to call once the gate has closed: who went back from it without joining leaves the show beneath it
 * too, as by the gate's own arrow.
 */
export const useLeaveShowWithGate = () => {
  const navigation = useRootNavigation();
  const gate = useRoute().key;
  const hasJoined = useRef(false);
  const returnsTo = useRef<string>(undefined);
  useEffect(() => {
    const joining = joinedShows$.subscribe(() => {
      hasJoined.current = true;
    });
    const stopListening = navigation.addListener('beforeRemove', ({ data: { action } }) => {
      const { routes } = navigation.getState();
      const beneath = routes[routes.findIndex(({ key }) => key === gate) - 1];
      returnsTo.current = waysBack.includes(action.type) ? beneath?.key : undefined;
    });
    return () => {
      joining.unsubscribe();
      stopListening();
    };
  }, [navigation, gate]);

  return () => {
    const { routes, index } = navigation.getState();
    if (!hasJoined.current && index > 0 && routes[index]?.key === returnsTo.current) navigation.popToTop();
  };
};
