import { useAsideContext } from './useAsideContext';

/** Whether the caller is in a side panel, or a column laid out like one, and so opens no panel of its own. */
export const useIsAsideLayout = () => useAsideContext() !== undefined;
