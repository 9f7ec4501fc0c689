import { memo, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RowContainer } from '@/components/layout/RowContainer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { WiredProductRatingView } from './WiredProductRatingView';

interface ListingRatingInfoRowProps {
  sellerId: string | undefined;
  listingId: string;
  listing: Listing;
  style?: StyleProp<ViewStyle>;
}

export const ListingRatingInfoRow = memo(
  ({ sellerId, listingId, listing, style }: ListingRatingInfoRowProps) => {
    const { rpx } = useResponsiveContext();
    const rated = useMemo(() => ({ ...listing, id: listingId }), [listing, listingId]);
    if (!sellerId) return null;
    return (
      <RowContainer style={style}>
        <WiredProductRatingView sellerId={sellerId} listing={rated} />
        <Typography.Text medium size={rpx(8)} lineHeight={rpx(12)} color={Colors.Black} mt={rpx(6)}>
          We only collect <Typography.Text color="#7B4BF6">★</Typography.Text> ratings due to the fact that
          most of our items sell out in 14 days or less. Customers can submit video reviews which are featured
          on the sellers profile.
        </Typography.Text>
      </RowContainer>
    );
  },
);
