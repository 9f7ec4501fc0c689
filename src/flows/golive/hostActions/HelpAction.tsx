import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { ActionItem } from './ActionItem';
import { TimerIcon } from './icons';

export const HelpAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  return <ActionItem title="Help" icon={<TimerIcon />} onPress={() => navigation.push('_helpAlert')} />;
};
