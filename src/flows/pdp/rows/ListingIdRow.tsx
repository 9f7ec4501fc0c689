import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchCopyable } from '@/components/forms/TouchCopyable';
import { RowContainer } from '@/components/layout/RowContainer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ListingIdRowProps {
  sellerId?: string;
  listingId?: string;
  style?: StyleProp<ViewStyle>;
}

/** For support: a press copies the listing's path in the database. */
export const ListingIdRow = memo(({ sellerId, listingId, style }: ListingIdRowProps) => {
  const { rpx } = useResponsiveContext();
  if (!sellerId || !listingId) return null;
  return (
    <RowContainer style={style}>
      <TouchCopyable text={`/stores/${sellerId}/listings/${listingId}`}>
        <Typography.Text size={rpx(12)} color={Colors.Gray7}>
          ID: {listingId}
        </Typography.Text>
      </TouchCopyable>
    </RowContainer>
  );
});
