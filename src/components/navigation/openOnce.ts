import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/** In ms. While a page slides in, the second of two quick presses still hits the button that has opened it. */
const SAME_PRESS = 800;

/** A double press opens one page, not two: a second checkout would wait beneath the paid one. */
export const openOnce = <ParamList extends ParamListBase, Action extends NavigationAction>(
  original: Router<StackNavigationState<ParamList>, Action>,
): Partial<Router<StackNavigationState<ParamList>, Action>> => {
  let openedAt: number;
  const noteOpening = () => {
    // A slow phone may take a second to render the page, so the time is measured from the page's first frame.
    openedAt = Number.POSITIVE_INFINITY;
    requestAnimationFrame(() => {
      openedAt = Date.now();
    });
  };
  noteOpening();
  return {
    getStateForAction: (state, action, options) => {
      if (action.type === 'PUSH') {
        const isInFront = state.routes[state.index]?.name === (action.payload as { name: string }).name;
        if (isInFront && Date.now() - openedAt < SAME_PRESS) return state;
        noteOpening();
      }
      return original.getStateForAction(state, action, options);
    },
  };
};
