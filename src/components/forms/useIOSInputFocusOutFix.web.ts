import { useEffect } from 'react';
import type { useIOSInputFocusOutFix as Native } from './useIOSInputFocusOutFix';

const isAffected = () =>
  /iPad|iPhone|iPod/.test(navigator.userAgent) &&
  /CriOS|EdgiOS/.test(navigator.userAgent) &&
  !('MSStream' in window);

/** Chrome and Edge on iPhones reopen the keyboard after a field has lost the focus. A second blur closes it. */
export const useIOSInputFocusOutFix: typeof Native = (field) => {
  useEffect(() => {
    const input: unknown = field.current;
    if (!isAffected() || !(input instanceof HTMLElement)) return;
    const visibleHeight = () => window.visualViewport?.height ?? 0;
    let timer: ReturnType<typeof setTimeout>;
    const leaveAgain = () => {
      const height = visibleHeight();
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (visibleHeight() !== height) input.blur();
      }, 100);
    };
    input.addEventListener('blur', leaveAgain);
    return () => {
      clearTimeout(timer);
      input.removeEventListener('blur', leaveAgain);
    };
  }, [field]);
};
