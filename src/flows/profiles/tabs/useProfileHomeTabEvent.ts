import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { TopTabNavigationProp } from '@/components/navigation/topTabs/TopTabBarProps';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Calls `callback` whenever the tab around the caller comes to the front; with `immediate`, also on mount. */
export const useProfileHomeTabFocused = (callback: () => void, immediate = false) => {
  const navigation = useNavigation<TopTabNavigationProp>();
  const notify = usePersistFn(callback);
  useEffect(() => {
    if (immediate) notify();
  }, [immediate, notify]);
  useEffect(() => navigation.addListener('focus', () => notify()), [navigation, notify]);
};

/** Calls `callback` whenever the tab around the caller is pressed in the tab bar. */
export const useProfileHomeTabPressed = (callback: () => void) => {
  const navigation = useNavigation<TopTabNavigationProp>();
  const notify = usePersistFn(callback);
  useEffect(() => navigation.addListener('tabPress', () => notify()), [navigation, notify]);
};
