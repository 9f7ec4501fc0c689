import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';

/** "dark" texts for light pages, "light" texts for dark ones, while the calling screen is in front. */
export const useStatusBarStyle = (style?: 'dark' | 'light') =>
  useFocusEffect(
    useCallback(() => {
      if (!style) return;
      const entry = StatusBar.pushStackEntry({ barStyle: `${style}-content`, animated: true });
      return () => StatusBar.popStackEntry(entry);
    }, [style]),
  );
