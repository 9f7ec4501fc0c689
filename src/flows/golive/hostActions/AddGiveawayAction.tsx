import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { Colors } from '@/components/look/Colors';
import { showInfo } from '@/domain/show/showInfo';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { ActionItem } from './ActionItem';

export const AddGiveawayAction = () => {
  const navigation = useShowCaseActionScreensNavigation();
  const { store, seller } = showInfo(useCurrentShow());
  const showRef = useGiveawayShowRef();
  const isCreator = useIsCreator();
  const isOffered = {
    liveShow: featureFlags.enableGiveawayForLiveShow && !isCreator,
    upcomingShow: featureFlags.enableGiveawayForUpcomingShow,
  };
  if (!showRef || !isOffered[showRef.type]) return null;
  const add = () => {
    AnalyticEvents.default.giveawayCreationFlowStarted();
    navigation.push('_giveaway_create', { storeId: store.id ?? seller?.id ?? '', showRef });
  };
  return (
    <ActionItem title="Add a Giveaway" icon={<GiftBoxIcon size={32} fill={Colors.Purple} />} onPress={add} />
  );
};
