import { useLayoutEffect, useState } from 'react';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { useCancelOnBack as onPhones } from './useCancelOnBack';

const pressEscape = () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));

/**
 * Lets the browser's Back cancel an open action sheet. From outside, only a key press can do that, so this sends
 * Escape.
 */
export const useCancelOnBack: typeof onPhones = () => {
  const [isOpen, setIsOpen] = useState<boolean | 'cancelled'>(false);
  useOnBack(() => setIsOpen('cancelled'), !!isOpen);
  useLayoutEffect(() => {
    if (isOpen !== 'cancelled') return;
    pressEscape();
    // The sheet ignores the key while it is still opening.
    const retry = setInterval(pressEscape, 50);
    return () => clearInterval(retry);
  }, [isOpen]);
  return setIsOpen;
};
