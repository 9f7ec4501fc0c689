import { useAppState } from './useAppState';

export const useIsAppActive = () => useAppState() === 'active';
