import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { HeaderBackIcon } from './HeaderBackIcon';

export const ThemedBackIcon = ({ fill, size }: { fill?: string; size?: number }) => {
  const ownFill = useIsDarkMode() ? '#fff' : '#000';
  return <HeaderBackIcon fill={fill ?? ownFill} size={size} />;
};
