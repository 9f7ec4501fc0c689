import { useState } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { isWeb } from '@/services/environment';

/** A browser's window that was paused in the background stays dark there: the show may go on in another one. */
export const useIsOutOfSight = (isPaused: boolean) => {
  const isActive = useIsAppActive();
  const [wasDark, setDark] = useState(false);
  const isDark = isWeb && !isActive && (wasDark || isPaused);
  if (isDark !== wasDark) setDark(isDark);
  return isDark;
};
