import { useState } from 'react';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { useCancelOnBack as onPhones } from './useCancelOnBack';

/** Lets the browser's Back cancel an open action sheet, which only a key press can do from outside. */
export const useCancelOnBack: typeof onPhones = () => {
  const [isOpen, setIsOpen] = useState(false);
  useOnBack(() => {
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  }, isOpen);
  return setIsOpen;
};
