import { browserHasMoved } from '@/components/navigation/browserHasMoved';

/**
 * Called while a page holds back the browser's Back. The router then sends the browser forward again, which
 * takes a moment; going back before it has arrived would lose count of the entries.
 */
export const browserReturn = () => (window.event?.type === 'popstate' ? browserHasMoved() : undefined);
