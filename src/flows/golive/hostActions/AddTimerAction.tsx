import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useTimerData } from '@/flows/showcase/timers/useTimerData';
import { ActionItem } from './ActionItem';
import { TimerIcon } from './icons';

export const AddTimerAction = () => {
  const { type } = useCurrentShow();
  const navigation = useShowCaseActionScreensNavigation();
  const timer = useTimerData();
  const add = () =>
    navigation.push('_addTimer', {
      onPageViewed: (events) =>
        type === 'liveShow'
          ? events.sellerLiveShowAddATimerActionSheetViewed()
          : events.sellerUpcomingShowAddATimerPageViewed(),
    });
  return (
    <ActionItem
      title={timer ? 'Timer Viewer' : 'Add a Timer'}
      icon={<TimerIcon />}
      onPress={timer ? () => navigation.push('_timerViewer') : add}
    />
  );
};
