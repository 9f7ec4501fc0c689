import { usePageScope } from './RxAutoHangUpProviderForPage';

/** Like `useIsPageFocused$`, but also false while another app or browser tab is in front. */
export const useIsPageVisible$ = () => usePageScope().isVisible$;
