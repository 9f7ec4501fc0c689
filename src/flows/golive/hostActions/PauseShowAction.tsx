import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { ActionItem } from './ActionItem';
import { PauseIcon } from './icons';

export const PauseShowAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  return (
    <ActionItem title="Pause Show" icon={<PauseIcon />} onPress={() => navigation.push('_pauseLiveStream')} />
  );
};
