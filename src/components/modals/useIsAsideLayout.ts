import { useAsideContext } from './useAsideContext';

/** Whether the caller already stands in a side panel, so that it opens none of its own. */
export const useIsAsideLayout = () => useAsideContext() !== undefined;
