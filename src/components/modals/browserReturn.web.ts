import { browserHasMoved } from '@/components/navigation/browserHasMoved';

/**
 * For a page that prevents the browser's Back: the router then sends the browser forward again. Resolves when it has
 * arrived; going back earlier would confuse the history entries. Undefined if the page is left in another way.
 */
export const browserReturn = () => (window.event?.type === 'popstate' ? browserHasMoved() : undefined);
