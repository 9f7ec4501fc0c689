import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import { KesImage } from '@/components/images/KesImage';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Neutrals } from '@/components/look/Neutrals';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { ListingDetailShareIcon } from '@/flows/pdp/rows/ListingDetailShareIcon';
import { PriceCell } from '@/flows/pdp/rows/PriceCell';
import type { ShareFeature } from './useWiredShareFeature';

interface TopViewContentProps {
  listing: Listing;
  aboveName?: ReactNode;
  belowName?: ReactNode;
  rightSide?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const PICTURE = { width: 80, height: 80 };

/** A listing in one row: its picture and its name, with the parts that the caller passes around them. */
export const ListingDetailTopViewContent = memo(
  ({ listing, aboveName, belowName, rightSide, style }: TopViewContentProps) => {
    const { rpx } = useResponsiveContext();
    const picture = { width: rpx(PICTURE.width), height: rpx(PICTURE.height), borderRadius: rpx(10) };
    return (
      <StackLayout
        direction="row"
        alignItems="center"
        spacing={rpx(12)}
        style={[styles.row, { padding: rpx(12) }, style]}
      >
        <KesImage
          uri={listing.defaultImage || listing.extraImages?.[0]}
          resizeTo={PICTURE}
          style={[styles.picture, picture]}
        />
        <StackLayout spacing={rpx(4)} alignItems="flex-start" style={styles.name}>
          {aboveName}
          <Typography.H2 size={rpx(16)} color={Colors.Black} numberOfLines={1} ellipsizeMode="tail">
            {listing.name}
          </Typography.H2>
          {belowName}
        </StackLayout>
        {rightSide && <View style={styles.rightSide}>{rightSide}</View>}
      </StackLayout>
    );
  },
);

interface ListingDetailTopViewProps {
  listing: Listing;
  showPriceInfo: boolean;
  selectedVariantId?: string;
  isTicket?: boolean;
  shareFeature?: ShareFeature;
  typeBadge?: ReactNode;
  floatingActions?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const comeDown = FadeInUp.duration(100).delay(100);

/** Keeps the product in view once its picture and price have been scrolled away. */
export const ListingDetailTopView = memo(
  ({
    listing,
    showPriceInfo,
    selectedVariantId,
    isTicket,
    shareFeature,
    typeBadge,
    floatingActions,
    style,
  }: ListingDetailTopViewProps) => {
    const { rpx } = useResponsiveContext();
    return (
      <View pointerEvents="box-none" style={[styles.bar, style]}>
        <Animated.View entering={comeDown} pointerEvents="box-none">
          <ListingDetailTopViewContent
            listing={listing}
            aboveName={typeBadge}
            belowName={
              showPriceInfo && (
                <PriceCell listing={listing} variantId={selectedVariantId} isTicket={isTicket} />
              )
            }
            rightSide={
              <>
                {shareFeature && <ListingDetailShareIcon size={rpx(22)} share={shareFeature.onShare} />}
                {floatingActions}
              </>
            }
            // Leaves room for the page's back button in the corner.
            style={[styles.edge, { paddingLeft: rpx(60) }]}
          />
        </Animated.View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { maxWidth: '100%', backgroundColor: Colors.White },
  picture: { backgroundColor: Colors.Gray6 },
  name: { flex: 1, minWidth: 0 },
  rightSide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  edge: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Neutrals.Gray4 },
});
