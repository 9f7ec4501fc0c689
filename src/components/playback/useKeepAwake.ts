import { useEffect, useId } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { keepAwake } from '@/services/media/keepAwake';

/** Keeps the screen from dimming and locking while mounted. The tag identifies the caller. */
export const useKeepAwake = (tag: string) => {
  const name = `${tag}-${useId()}`;
  // Browsers cancel the request whenever the page is hidden, so it is repeated afterwards.
  const isActive = useIsAppActive();
  useEffect(() => (isActive ? keepAwake(name) : undefined), [name, isActive]);
};
