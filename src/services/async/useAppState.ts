import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};
const appState = () => AppState.currentState;

/** "active" while the app is in the foreground. */
export const useAppState = () => useSyncExternalStore(subscribe, appState, appState);
