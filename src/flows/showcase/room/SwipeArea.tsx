import { type ReactNode, use, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ComposedGesture, GestureDetector } from 'react-native-gesture-handler';
import type { BehaviorSubject } from 'rxjs';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { ShowCaseSwipeContext } from '@/flows/showcase/context/ShowCaseSwipeContext';
import { useShowCaseRowGestureContext } from '@/flows/showcase/context/useShowCaseRowGestureContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface SwipeAreaProps {
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
interface InRowProps extends SwipeAreaProps {
  makeSwipe: (enabled: boolean) => ComposedGesture;
  enabled$: BehaviorSubject<boolean>;
}

const InRow = ({ makeSwipe, enabled$, enabled = true, style, children }: InRowProps) => {
  const [isRowEnabled] = useBehaviorSubject(enabled$);
  // A mouse that is dragged selects text; it has a wheel for this.
  const swipes = enabled && isRowEnabled && !isDesktopBrowser();
  const swipe = useMemo(() => makeSwipe(swipes), [makeSwipe, swipes]);
  return (
    <GestureDetector gesture={swipe}>
      <View style={style} collapsable={false}>
        {children}
      </View>
    </GestureDetector>
  );
};

/** Where a finger moves the row of shows. Outside a row it is a plain area. */
export const SwipeArea = (props: SwipeAreaProps) => {
  const makeSwipe = use(ShowCaseSwipeContext);
  const row = useShowCaseRowGestureContext();
  return makeSwipe && row ? (
    <InRow {...props} makeSwipe={makeSwipe} enabled$={row.enabled$} />
  ) : (
    <View style={props.style}>{props.children}</View>
  );
};
