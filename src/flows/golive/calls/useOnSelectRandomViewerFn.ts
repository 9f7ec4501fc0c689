import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { shuffle } from '@/domain/basics/shuffle';
import type { Profile } from '@/domain/profile/Profile';
import { useRandomSelectorModalController } from '@/flows/showcase/randomPicker/RandomSelectorModalContext';
import { featureFlags } from '@/services/publicConfig/featureFlags';

/**
 * Returns a function that calls a random viewer. With the new animation, one is picked in a draw that everybody in the
 * show sees; without it, viewers are called in random order until one answers.
 */
export const useOnSelectRandomViewerFn = () => {
  const { actions } = useShowCaseContext();
  const navigation = useShowCaseActionScreensNavigation();
  const picker = useRandomSelectorModalController();
  return async (viewers: Profile[]) => {
    if (!viewers.length || !actions.current) return;
    if (!featureFlags.enableNewRandomCallAnimation)
      return navigation.push('_twoWayStreamCallingPage', { type: 'randomCall', users: shuffle(viewers) });
    actions.current.finish();
    const drawn = await picker.randomSelectUsers(viewers);
    await picker.showRandomSelectedUser(drawn);
    const user = viewers.find(({ id }) => id === drawn.id);
    if (user) actions.current?.present('_twoWayStreamCallingPage', { type: 'single', user });
  };
};
