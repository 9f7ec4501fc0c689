import { useUserInterfaceStyle } from './useUserInterfaceStyle';

export const useIsDarkMode = () => useUserInterfaceStyle() === 'dark';
