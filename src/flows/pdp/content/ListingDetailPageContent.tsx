import { memo, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Observable } from 'rxjs';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { RowContainer } from '@/components/layout/RowContainer';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { WrappedRowContainer } from '@/components/layout/WrappedRowContainer';
import { Colors } from '@/components/look/Colors';
import { Neutrals } from '@/components/look/Neutrals';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { ListingPageConfig } from '@/domain/publicConfig/PublicConfig';
import { ListingImageContainer } from '@/flows/pdp/images/ListingImageContainer';
import { ListingRatingInfoRow } from '@/flows/pdp/ratings/ListingRatingInfoRow';
import { ListingDescriptionRow } from '@/flows/pdp/rows/ListingDescriptionRow';
import { ListingSkuInfo } from '@/flows/pdp/rows/ListingSkuInfo';
import { ListingSupplierInfo } from '@/flows/pdp/rows/ListingSupplierInfo';
import { PriceCell } from '@/flows/pdp/rows/PriceCell';
import { WiredListingSellerInfo } from '@/flows/pdp/rows/WiredListingSellerInfo';
import { ListingOpenBoxInfoRow } from '@/flows/pdp/variants/ListingOpenBoxInfoRow';
import { MultiVariantsView } from '@/flows/pdp/variants/MultiVariantsView';
import { isSingleChoice } from '@/flows/pdp/variants/multiVariants';
import type { MultiVariantFeature } from '@/flows/pdp/variants/useMultiVariantFeature';
import { useMultiVariantsCategories } from '@/flows/pdp/variants/useMultiVariantsCategories';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import { ListingDetailTopView } from './ListingDetailTopView';
import { ListingNameRow } from './ListingNameRow';
import { ListingReturnPolicyInfo } from './ListingReturnPolicyInfo';
import { UnfoldingRow } from './UnfoldingRow';
import { type PageEvent, usePdp } from './usePdp';
import type { ShareFeature } from './useWiredShareFeature';

/** The space between rows, in design units. Also for pages that stack further rows themselves. */
export const kRowSpacing = 10;

export interface ListingDetailPageContentProps {
  listing: Listing;
  listingId: string;
  settings?: ListingPageConfig;
  showPriceInfo?: boolean;
  showSellerInfo?: boolean;
  sellerProfile?: Profile;
  isTicket?: boolean;
  variantFeature?: MultiVariantFeature;
  shareFeature?: ShareFeature;
  reportFeature?: { sellerId: string };
  openBoxInfo?: OpenBoxInfo;
  /** The buttons that stay at the bottom of the page, in reach of the thumb. */
  primaryActions?: ReactNode;
  secondaryActions?: ReactNode;
  /** The buttons that float over the pictures. */
  floatingActions?: ReactNode;
  typeBadge?: ReactNode;
  beforeContent?: ReactNode;
  afterContent?: ReactNode;
  events$?: Observable<PageEvent>;
  errors?: { variants?: string };
  style?: StyleProp<ViewStyle>;
  onTrackImageBeenSwipe?: () => void;
  onTrackImageBeenFullScreen?: () => void;
}

const nothingChosen = {};

/** The content of a product's page, from its pictures to its buttons. Features that aren't passed are hidden. */
export const ListingDetailPageContent = memo(
  ({
    listing,
    listingId,
    settings,
    showPriceInfo = true,
    showSellerInfo = true,
    sellerProfile,
    isTicket,
    variantFeature,
    shareFeature,
    reportFeature,
    openBoxInfo,
    primaryActions,
    secondaryActions,
    floatingActions,
    typeBadge,
    beforeContent,
    afterContent,
    events$,
    errors,
    style,
    onTrackImageBeenSwipe,
    onTrackImageBeenFullScreen,
  }: ListingDetailPageContentProps) => {
    const { rpx, isMobile } = useResponsiveContext();
    const { top } = useSafeAreaInsets();
    const pdp = usePdp({ events$, sellerProfile });
    const categories = useMultiVariantsCategories(listing, nothingChosen);
    // If the chosen variant is gone and only another one is left, the buyer must see that and choose it themselves.
    const hideSingleVariant = settings?.hide_single_variant && variantFeature?.isPreselected;
    const hasChoice = categories.length > 0 && !(hideSingleVariant && isSingleChoice(categories));
    useSetIQKeyboardManager(true);
    useStatusBarStyle('dark');

    const pictures = (
      <ListingImageContainer
        listing={listing}
        width={pdp.imageContainerWidth}
        height={pdp.imageContainerHeight}
        typeBadge={typeBadge}
        floatingActions={floatingActions}
        onLayout={pdp.onImageContainerLayout}
        onImageBeenSwipe={onTrackImageBeenSwipe}
        onImageBeenFullScreen={onTrackImageBeenFullScreen}
      />
    );
    const summary = (
      <RowContainer style={[styles.clipped, { gap: rpx(8), paddingBottom: rpx(4) }]}>
        <ListingNameRow
          name={listing.name}
          listingId={listingId}
          reportFeature={reportFeature}
          shareFeature={shareFeature}
        />
        {settings?.show_dropship_supplier_name_label !== false && <ListingSupplierInfo listing={listing} />}
        {showPriceInfo && (
          <PriceCell
            listing={listing}
            variantId={variantFeature?.selectedVariantId}
            isTicket={isTicket}
            onLayout={pdp.onPriceViewLayout}
          />
        )}
        {showSellerInfo && <WiredListingSellerInfo sellerProfile={sellerProfile} />}
      </RowContainer>
    );
    const ratings = <ListingRatingInfoRow sellerId={pdp.sellerId} listingId={listingId} listing={listing} />;
    const description = <ListingDescriptionRow description={listing.description} />;
    const sku = settings?.show_sku_label && <ListingSkuInfo sku={listing.sku} />;
    const variants = variantFeature && hasChoice && (
      <WrappedRowContainer ref={pdp.variantsContainerRef} errorMsg={errors?.variants}>
        <MultiVariantsView
          listing={listing}
          selection={variantFeature.selection}
          showQty={pdp.isOwner || undefined}
          hideSingleVariant={hideSingleVariant}
          onSelect={variantFeature.onSelectedVariantChange}
        />
      </WrappedRowContainer>
    );
    const rows = { spacing: rpx(kRowSpacing), style: { paddingBottom: rpx(16) } };
    return (
      <PanelScrollViewProvider>
        <View style={styles.columns}>
          {pdp.hasTwoColumns && (
            <LayoutMeasurer noFlex style={{ width: pdp.imageContainerWidth }}>
              <ScrollView style={styles.column}>
                {pictures}
                <StackLayout {...rows} style={{ paddingVertical: rpx(16) }}>
                  {description}
                  {sku}
                </StackLayout>
              </ScrollView>
            </LayoutMeasurer>
          )}
          <View style={[styles.column, pdp.hasTwoColumns && styles.besidePictures]}>
            <PanelScrollView
              ref={pdp.scrollViewRef}
              scrollEventThrottle={16}
              onScroll={pdp.onScroll}
              onLayout={pdp.onLayout}
              keyboardShouldPersistTaps="handled"
              style={styles.column}
              contentContainerStyle={[isMobile && styles.fill, style]}
            >
              <View ref={pdp.columnRef} collapsable={false}>
                {!pdp.hasTwoColumns && pictures}
                <StackLayout {...rows}>
                  {summary}
                  {ratings}
                  {!pdp.hasTwoColumns && description}
                  <UnfoldingRow onGrow={pdp.hasTwoColumns ? undefined : pdp.keepPlace}>
                    {secondaryActions}
                  </UnfoldingRow>
                  {beforeContent}
                  {!pdp.hasTwoColumns && sku}
                  {variants}
                  <ListingOpenBoxInfoRow
                    listing={listing}
                    openBoxInfo={openBoxInfo}
                    variantFeature={variantFeature}
                  />
                  {afterContent}
                </StackLayout>
              </View>
            </PanelScrollView>
            {primaryActions && (
              <PanelBottomView style={styles.bottom}>
                {isKvrSourcedListing(listing) && <ListingReturnPolicyInfo style={styles.policy} />}
                <RowContainer style={styles.actions}>{primaryActions}</RowContainer>
              </PanelBottomView>
            )}
          </View>
        </View>
        {pdp.isTopViewVisible && (
          <ListingDetailTopView
            listing={listing}
            showPriceInfo={showPriceInfo}
            selectedVariantId={variantFeature?.selectedVariantId}
            isTicket={isTicket}
            shareFeature={shareFeature}
            typeBadge={typeBadge}
            floatingActions={floatingActions}
            style={!pdp.isModalPresentation && [styles.opaque, { paddingTop: top }]}
          />
        )}
      </PanelScrollViewProvider>
    );
  },
);

const edge = { borderColor: Neutrals.Gray4 };
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1, backgroundColor: Colors.White },
  besidePictures: { ...edge, borderLeftWidth: StyleSheet.hairlineWidth },
  fill: { flexGrow: 1 },
  clipped: { overflow: 'hidden' },
  opaque: { backgroundColor: Colors.White },
  bottom: {
    backgroundColor: Colors.White,
    ...edge,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  actions: { paddingHorizontal: 0, paddingVertical: 0 },
  policy: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 10 },
});
