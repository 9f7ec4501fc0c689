import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WiredReportButton } from '@/appComponents/reports/WiredReportButton';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { ListingDetailShareIcon } from '@/flows/pdp/rows/ListingDetailShareIcon';
import type { ShareFeature } from './useWiredShareFeature';

export interface ListingReportSharingProps {
  name: string | undefined;
  listingId: string;
  reportFeature?: { sellerId: string };
  shareFeature?: Partial<ShareFeature>;
  style?: StyleProp<ViewStyle>;
}

export const ListingReportSharing = memo(
  ({ name, listingId, reportFeature, shareFeature, style }: ListingReportSharingProps) => {
    const { rpx } = useResponsiveContext();
    return (
      <HStack style={style}>
        {reportFeature && listingId !== '' && (
          <WiredReportButton
            targetUserId={reportFeature.sellerId}
            from={{ documentType: 'Listing', documentId: listingId }}
            content={{ contentType: 'Listing', documentId: listingId, content: name }}
            iconSize={rpx(20)}
            iconFill={Colors.Gray7}
            style={{ borderRadius: rpx(20), padding: rpx(10) }}
          />
        )}
        {shareFeature && <ListingDetailShareIcon size={rpx(20)} share={() => shareFeature.onShare?.()} />}
      </HStack>
    );
  },
);
