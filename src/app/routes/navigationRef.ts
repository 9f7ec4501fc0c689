import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootStackParamList } from '@/components/navigation/routes';

export const navigationRef = createNavigationContainerRef<RootStackParamList>();

/** Whether no page lies over the main tabs: no show, no checkout, nothing that is being written. */
export const isHomeAlone = () =>
  navigationRef.current?.getRootState()?.routes.every(({ name }) => name === 'home') ?? true;
