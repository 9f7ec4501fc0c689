import { type NavigationContainerRefWithCurrent, useNavigationContainerRef } from '@react-navigation/native';
import { useRef } from 'react';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { currentRouteFromState } from '@/domain/basics/currentRouteFromState';
import { sendPageView } from '@/services/analytics/sendAttribution';
import { sensitizeParams } from '@/services/analytics/sensitizeParams';
import { trackScreenChange } from '@/services/analytics/trackScreenChange';
import { usePersistFn } from '@/services/async/usePersistFn';
import { trackNavigatorPerformance } from '@/services/errors/trackNavigatorPerformance';
import { pathOfState } from './pathOfState';

/** Reports each new page of a navigation container. A nested container has a prefix, such as "showcase/". */
export const useTrackNavigator = <Params extends object>(
  prefix: string,
  given?: NavigationContainerRefWithCurrent<Params>,
) => {
  const own = useNavigationContainerRef<Params>();
  const ref = given ?? own;
  const tracked = useRef<string>(undefined);

  const onStateChange = usePersistFn(() => {
    if (!ref.current) return;
    const state = ref.getRootState();
    const [route] = currentRouteFromState(prefix, state);
    const current = ref.getCurrentRoute();
    if (!current || route === tracked.current) return;
    OnboardingStateManager.shared.appLaunchedWithInitialRoute(current);
    sendPageView({ route, path: pathOfState(state, prefix) });
    trackScreenChange({
      from: tracked.current ?? 'Launch',
      to: route,
      // The debug panel's parameters can contain a password.
      params: current.name === 'debugPanel' ? undefined : sensitizeParams(current.params),
    });
    tracked.current = route;
  });
  const onReady = usePersistFn(() => {
    if (ref.current) trackNavigatorPerformance(ref);
    onStateChange();
  });
  return { ref, onReady, onStateChange };
};
