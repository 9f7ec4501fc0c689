import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { joinedShows$ } from '@/services/shows/joinedShows$';

/** Navigation actions that go back. The browser's Back arrives as a reset to the previous state. */
const waysBack = ['GO_BACK', 'POP', 'RESET'];

/**
 * Returns a function to call once the gate has closed. If the viewer went back without joining, it leaves the show
 * beneath the gate too, as the gate's own back button does.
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
