import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import type { GiveawayActivityItem } from '@/flows/showcase/giveaway/activity/GiveawayActivityItem';

/** Opens a giveaway inside its show, which may be over by now. */
export const useWiredOnPressGiveaway = () => {
  const navigation = useRootNavigation();
  return ({ id, source }: GiveawayActivityItem) =>
    navigation.push('showcase', {
      urlCode:
        source.type === 'liveStream'
          ? SpecialUrlCode.liveShow(source.liveStreamId)
          : SpecialUrlCode.upcomingShow(source.upcomingShowId),
      present: `giveaway_${id}`,
      viewingPastShow: true,
    });
};
