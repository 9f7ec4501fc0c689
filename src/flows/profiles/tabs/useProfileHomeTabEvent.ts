import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { TopTabNavigationProp } from '@/components/navigation/topTabs/TopTabBarProps';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Calls back whenever the tab around the caller comes to the front, and with `immediate` at once as well. */
export const useProfileHomeTabFocused = (callback: () => void, immediate = false) => {
  const navigation = useNavigation<TopTabNavigationProp>();
  const tell = usePersistFn(callback);
  useEffect(() => {
    if (immediate) tell();
  }, [immediate, tell]);
  useEffect(() => navigation.addListener('focus', () => tell()), [navigation, tell]);
};

/** Calls back whenever the caller's tab is pressed. */
export const useProfileHomeTabPressed = (callback: () => void) => {
  const navigation = useNavigation<TopTabNavigationProp>();
  const tell = usePersistFn(callback);
  useEffect(() => navigation.addListener('tabPress', () => tell()), [navigation, tell]);
};
