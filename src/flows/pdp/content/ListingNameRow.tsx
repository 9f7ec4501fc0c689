import { memo } from 'react';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ListingReportSharing, type ListingReportSharingProps } from './ListingReportSharing';

export const ListingNameRow = memo((row: Omit<ListingReportSharingProps, 'style'>) => {
  const { rpx } = useResponsiveContext();
  return (
    <HStack style={{ gap: rpx(5) }}>
      <Typography.Text
        semiBold
        role="heading"
        size={rpx(16)}
        lineHeight={rpx(24)}
        color={Colors.Black}
        style={{ flex: 1 }}
      >
        {row.name}
      </Typography.Text>
      <ListingReportSharing {...row} />
    </HStack>
  );
});
