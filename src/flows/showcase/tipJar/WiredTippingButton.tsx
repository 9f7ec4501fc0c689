import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { TipJarButton } from './TipJarButton';

export const WiredTippingButton = ({ size }: { size: number }) => {
  const navigation = useShowCaseActionScreensNavigation();
  return <TipJarButton size={size} onPress={() => navigation.push('_tipJarDetail')} />;
};
