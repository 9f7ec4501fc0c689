import { usePageScope } from './RxAutoHangUpProviderForPage';

/** Turns false as well while another app or browser tab is in front. */
export const useIsPageVisible$ = () => usePageScope().isVisible$;
