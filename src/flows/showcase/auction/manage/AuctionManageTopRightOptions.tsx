import { ActivityIndicator, StyleSheet } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { canCancelAuction } from '@/domain/auction/manageAction';

interface AuctionManageTopRightOptionsProps {
  auction: LiveStreamAuction;
  onCancel: () => Promise<unknown>;
}

export const AuctionManageTopRightOptions = ({ auction, onCancel }: AuctionManageTopRightOptionsProps) => {
  const { loading, onPromise: cancel } = useOnPromise(onCancel);
  if (!canCancelAuction(auction)) return null;
  return (
    <AppHoldItem
      presentOnPress
      disabled={loading}
      component={({ close }) => (
        <AppMenu>
          <AppMenu.Item isFirst title="Cancel auction" onPress={() => close(cancel)} />
        </AppMenu>
      )}
    >
      <Center role="button" aria-label="Options of the auction" style={styles.button}>
        {loading ? <ActivityIndicator size="small" /> : <MoreIcon fill={Colors.Gray2} />}
      </Center>
    </AppHoldItem>
  );
};

const styles = StyleSheet.create({ button: { width: 44, height: 44 } });
