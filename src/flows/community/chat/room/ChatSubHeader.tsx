/*
 * Fetches one buyer's figures for one store and draws them as two equal columns. The columns are
 * there from the first render, with a dash for a number that hasn't arrived, so the header doesn't
 * change its height when the figures come in. A failed request raises an alert.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useFetch } from '@/services/async/useFetch';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/**
 * Only null and undefined become a dash; a buyer with 0 orders is shown as 0.
 */
const Figure = ({ title, value }: { title: string; value?: number | null }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ flex: 1, alignItems: 'center', gap: rpx(10) }}>
      <Typography.Text semiBold size={rpx(9)} lineHeight={rpx(11)} color={Colors.Gray11}>
        {title}
      </Typography.Text>
      <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(14)}>
        {value ?? '-'}
      </Typography.Text>
    </View>
  );
};

/** Shows a seller how many orders the buyer has placed in the store, and how many shows they have watched. */
export const ChatSubHeader = ({ storeId, buyerId }: { storeId: string; buyerId: string }) => {
  const { rpx } = useResponsiveContext();
  const { searchService } = useServiceFactory();
  // The request function keeps its identity until the service, the store or the buyer changes.
  const [{ result: stats, error }] = useFetch(
    useCallback(
      () => searchService.searchApiControllerGetBuyerStatsForGivenStore({ storeId, buyerId }),
      [searchService, storeId, buyerId],
    ),
  );
  // Done in an effect so that the same error isn't reported again on each render.
  useEffect(() => {
    if (error) onErrorAlert(error);
  }, [error]);
  return (
    <View style={{ flexDirection: 'row', paddingTop: rpx(6), paddingBottom: rpx(10) }}>
      <Figure title="ORDERS" value={stats?.orders} />
      <Figure title="SHOWS WATCHED" value={stats?.viewedShows} />
    </View>
  );
};
