import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { deleteUpcomingShow } from '@/services/shows/deleteUpcomingShow';
import { ActionItem } from './ActionItem';
import { EndShowIcon } from './icons';

/** How long the show's page takes to close, in ms. The show must not be deleted while its page is on screen. */
const LEAVING = 1000;

export const DeleteShowAction = ({ upcomingShowId }: { upcomingShowId: string }) => {
  const navigation = useKesNavigation();
  const leaveAndDelete = () => {
    navigation.popToTop();
    setTimeout(() => deleteUpcomingShow(upcomingShowId).catch(onErrorAlert), LEAVING);
  };
  return <ActionItem destructive title="Delete Show" icon={<EndShowIcon />} onPress={leaveAndDelete} />;
};
