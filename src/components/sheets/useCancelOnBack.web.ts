import { useState } from 'react';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { useCancelOnBack as onPhones } from './useCancelOnBack';

/** The browser's Back cancels an open action sheet, which can be told so only by a key. */
export const useCancelOnBack: typeof onPhones = () => {
  const [isOpen, setIsOpen] = useState(false);
  useOnBack(() => {
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
  }, isOpen);
  return setIsOpen;
};
