import { usePageScope } from './RxAutoHangUpProviderForPage';

/** Whether the page is the one in front: emits the current value immediately, then each change. */
export const useIsPageFocused$ = () => usePageScope().isFocused$;
