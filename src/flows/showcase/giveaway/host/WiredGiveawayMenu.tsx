import { StyleSheet, View } from 'react-native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { productsScreenOf } from '@/flows/showcase/giveaway/productsScreenOf';
import { ListingMenu } from '@/flows/showcase/listings/ListingMenu';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export const WiredGiveawayMenu = ({ giveawayId }: GiveawayParams) => {
  const navigation = useShowCaseActionScreensNavigation();
  const showRef = useGiveawayShowRef();
  const { giveawayServiceHelper } = useServiceFactory();
  const cancel = async () => {
    AnalyticEvents.default.giveawayGiveawayRemoveButtonPressed();
    if (showRef) await giveawayServiceHelper.cancelGiveaway(showRef, giveawayId);
    if (navigation.isFocused()) navigation.replace(productsScreenOf(showRef));
  };
  const askFirst = () => withConfirmation(() => cancel().catch(onErrorAlert));
  return (
    <View style={styles.row}>
      <ListingMenu name="this giveaway" iconSize={24} actions={[{ title: 'Cancel', run: askFirst }]} />
    </View>
  );
};

const styles = StyleSheet.create({ row: { alignItems: 'flex-end' } });
