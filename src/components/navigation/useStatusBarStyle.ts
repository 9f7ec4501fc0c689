import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';
import { useIsInBottomSheet } from './useIsInBottomSheet';

/**
 * Sets the colour of the status bar's texts while the calling screen is in front: "dark" for light pages, "light" for
 * dark ones. Does nothing in a sheet, where the page behind it decides.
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
