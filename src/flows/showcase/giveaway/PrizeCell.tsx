import { StyleSheet, View } from 'react-native';
import { RoundedPreviewCell } from '@/components/cells/RoundedPreviewCell';
import { RoundedPreviewCellText } from '@/components/cells/RoundedPreviewCellText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { Colors } from '@/components/look/Colors';
import type { PrizeParams } from './GiveawayParams';

/** A row with the listing that is given away, and the name of its variant. */
export const PrizeCell = ({ listing, variantId, onPress }: PrizeParams & { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  const variant = listing.variants?.find(({ id }) => id === variantId);
  return (
    <RoundedPreviewCell
      icon={<ListingThumbnailImage listing={listing} size={rpx(24)} style={{ borderRadius: rpx(4) }} />}
      onPress={onPress}
    >
      <View style={[styles.row, { gap: rpx(10) }]}>
        <RoundedPreviewCellText style={styles.name}>{listing.name}</RoundedPreviewCellText>
        {variant && (
          <RoundedPreviewCellText color={Colors.DisabledSolid}>{variant.name}</RoundedPreviewCellText>
        )}
      </View>
    </RoundedPreviewCell>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, name: { flex: 1 } });
