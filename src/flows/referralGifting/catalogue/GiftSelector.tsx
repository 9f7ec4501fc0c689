import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { ListNote } from '@/components/lists/ListNote';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ReferralGift } from '@/domain/referral/referralGifts';
import type { LiveQuery } from '@/services/paging/LiveQuery';
import { usePagination } from '@/services/paging/usePagination';

interface GiftSelectorProps {
  headerText: string;
  selectableListingsQuery: LiveQuery<ReferralGift>;
  selectableListingsUpdateQuery: LiveQuery<ReferralGift>;
  onSelectListing: (gift: ReferralGift) => void;
  style?: StyleProp<ViewStyle>;
}

/** The catalogue of free gifts as a grid. */
export const GiftSelector = ({
  headerText,
  selectableListingsQuery,
  selectableListingsUpdateQuery,
  onSelectListing,
  style,
}: GiftSelectorProps) => {
  const { rpx } = useResponsiveContext();
  const gifts = usePagination(selectableListingsQuery, { updatesQuery: selectableListingsUpdateQuery });
  const header = (
    <Typography.Text
      semiBold
      align="center"
      size={rpx(12)}
      lineHeight={rpx(18)}
      color={Colors.Gray7}
      style={{ margin: rpx(10), marginBottom: rpx(18) }}
    >
      {headerText}
    </Typography.Text>
  );
  return (
    <ColumnScrollPagination
      pagination={gifts}
      numColumns={3}
      getHeight={(size) => size + rpx(35)}
      contentContainerStyle={{ padding: 10 }}
      HeaderComponent={header}
      emptyComponent={<ListNote loading={false} text="There are no gifts right now." />}
      render={(gift, size) => (
        <ListingThumbnail listing={gift.listing} size={size} onPress={() => onSelectListing(gift)} />
      )}
      style={style}
    />
  );
};
