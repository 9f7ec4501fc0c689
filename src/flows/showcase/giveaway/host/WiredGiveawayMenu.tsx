import { StyleSheet, View } from 'react-native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { productsScreenOf } from '@/flows/showcase/giveaway/productsScreenOf';
import { ListingMenu } from '@/flows/showcase/listings/ListingMenu';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const useWiredCancelGiveaway = (giveawayItemId: string) => {
  const showRef = useGiveawayShowRef();
  const { liveStreamGiveawayService, upcomingShowGiveawayService } = useServiceFactory();
  return async () => {
    if (showRef?.type === 'liveShow')
      await liveStreamGiveawayService.liveStreamGiveawayItemApiControllerCancelGiveawayItem({
        ...showRef,
        giveawayItemId,
      });
    if (showRef?.type === 'upcomingShow')
      await upcomingShowGiveawayService.upcomingShowGiveawayItemApiControllerCancelGiveawayItem({
        ...showRef,
        giveawayItemId,
      });
  };
};

export const WiredGiveawayMenu = ({ giveawayId }: GiveawayParams) => {
  const navigation = useShowCaseActionScreensNavigation();
  const productsScreen = productsScreenOf(useGiveawayShowRef());
  const cancelGiveaway = useWiredCancelGiveaway(giveawayId);
  const cancel = async () => {
    AnalyticEvents.default.giveawayGiveawayRemoveButtonPressed();
    await cancelGiveaway();
    if (navigation.isFocused()) navigation.replace(productsScreen);
  };
  const askFirst = () => withConfirmation(() => cancel().catch(captureException));
  return (
    <View style={styles.row}>
      <ListingMenu name="this giveaway" iconSize={24} actions={[{ title: 'Cancel', run: askFirst }]} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'flex-end' } });
