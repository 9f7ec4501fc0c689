import { useAdaptiveContainerSize } from './useAdaptiveContainerSize';

export const useAdaptiveContainerWidth = () => useAdaptiveContainerSize().width;
