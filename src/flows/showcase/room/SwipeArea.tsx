import { type ContextType, type ReactNode, use, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { BehaviorSubject } from 'rxjs';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { useKeysAndWheel } from '@/components/playback/useKeysAndWheel';
import { ShowCaseSwipeContext } from '@/flows/showcase/context/ShowCaseSwipeContext';
import { useShowCaseRowGestureContext } from '@/flows/showcase/context/useShowCaseRowGestureContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface SwipeAreaProps {
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
interface InRowProps extends SwipeAreaProps {
  swipe: NonNullable<ContextType<typeof ShowCaseSwipeContext>>;
  enabled$: BehaviorSubject<boolean>;
}

const InRow = ({ swipe, enabled$, enabled = true, style, children }: InRowProps) => {
  const [isRowEnabled] = useBehaviorSubject(enabled$);
  const moves = enabled && isRowEnabled;
  // In desktop browsers dragging selects text. `useKeysAndWheel` switches between shows there, also on touch screens.
  const follows = moves && !isDesktopBrowser();
  const gesture = useMemo(() => swipe.makeGesture(follows), [swipe, follows]);
  const ref = useKeysAndWheel((by) => moves && swipe.step(by));
  return (
    <GestureDetector gesture={gesture}>
      <View ref={ref} style={style} collapsable={false}>
        {children}
      </View>
    </GestureDetector>
  );
};

/** An area in which swipes, keys and the wheel switch between shows. Outside a row it is a plain view. */
export const SwipeArea = (props: SwipeAreaProps) => {
  const swipe = use(ShowCaseSwipeContext);
  const row = useShowCaseRowGestureContext();
  return swipe && row ? (
    <InRow {...props} swipe={swipe} enabled$={row.enabled$} />
  ) : (
    <View style={props.style}>{props.children}</View>
  );
};
