import { useState } from 'react';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { useCancelOnBack as onPhones } from './useCancelOnBack';

/**
 * Lets the browser's Back cancel an open action sheet. From outside, only a key press can do that, so this sends
 * Escape.
 */
export const useCancelOnBack: typeof onPhones = () => {
  const [isOpen, setIsOpen] = useState(false);
  useOnBack(() => {
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  }, isOpen);
  return setIsOpen;
};
