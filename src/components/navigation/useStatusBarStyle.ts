import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';
import { useIsInBottomSheet } from './useIsInBottomSheet';

/**
 * "dark" texts for light pages, "light" texts for dark ones, while the calling screen is in front. A sheet leaves the
 * choice to what lies behind it.
 */
export const useStatusBarStyle = (style: 'dark' | 'light') => {
  const isInSheet = useIsInBottomSheet();
  useFocusEffect(
    useCallback(() => {
      if (isInSheet) return;
      const entry = StatusBar.pushStackEntry({ barStyle: `${style}-content`, animated: true });
      return () => StatusBar.popStackEntry(entry);
    }, [style, isInSheet]),
  );
};
