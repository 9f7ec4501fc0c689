import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { ActionItem } from './ActionItem';
import { SettingsIcon } from './icons';

export const SettingsAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  return (
    <ActionItem
      title="Settings"
      icon={<SettingsIcon />}
      onPress={() => navigation.push('_broadcastSettings')}
    />
  );
};
