import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import type { RootStackParamList } from './routes';

type NavigationRef = NavigationContainerRefWithCurrent<RootStackParamList>;

export const NavigationContainerRefContext = createContext<{ navigationRef: NavigationRef } | null>(null);

export const NavigationContainerRefProvider = ({
  navigationRef,
  children,
}: PropsWithChildren<{ navigationRef: NavigationRef }>) => {
  const value = useMemo(() => ({ navigationRef }), [navigationRef]);
  return <NavigationContainerRefContext value={value}>{children}</NavigationContainerRefContext>;
};

/** Returns the ref of the app's navigation container, for example to read the current page. */
export const useNavigationRef = () => {
  const context = useContext(NavigationContainerRefContext);
  if (!context) throw new Error('There is no navigation outside the routes.');
  return context.navigationRef;
};
