import { useState } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { isWeb } from '@/services/environment';

/**
 * In browsers: true once `isPaused` is true while this window is in the background, until the window is in front again.
 * The show may go on in another window.
 */
export const useIsOutOfSight = (isPaused: boolean) => {
  const isActive = useIsAppActive();
  const [wasDark, setDark] = useState(false);
  const isDark = isWeb && !isActive && (wasDark || isPaused);
  if (isDark !== wasDark) setDark(isDark);
  return isDark;
};
