import { usePageScope } from './RxAutoHangUpProviderForPage';

/** True while the page is the one in front: the present answer at once, then each change. */
export const useIsPageFocused$ = () => usePageScope().isFocused$;
