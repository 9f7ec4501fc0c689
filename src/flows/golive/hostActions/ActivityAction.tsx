import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { ActionItem } from './ActionItem';
import { ActivityIcon } from './icons';

export const ActivityAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  if (!featureFlags.enableGiveawayForLiveShow) return null;
  return (
    <ActionItem title="Activity" icon={<ActivityIcon />} onPress={() => navigation.push('_activitiesHost')} />
  );
};
