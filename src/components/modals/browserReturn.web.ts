import { browserHasMoved } from '@/components/navigation/browserHasMoved';

/**
 * For a page that prevents the browser's Back: the router then sends the browser forward again. Resolves when the
 * browser has arrived there; going back earlier would confuse its history entries. Undefined if the page is left in
 * another way.
 */
export const browserReturn = () => (window.event?.type === 'popstate' ? browserHasMoved() : undefined);
