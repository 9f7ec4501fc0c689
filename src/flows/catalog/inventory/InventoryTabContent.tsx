import { useMemo } from 'react';
import { Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useOpenSellerDashboard } from '@/appComponents/sellerDashboard/useOpenSellerDashboard';
import { useLoading } from '@/components/actions/useLoading';
import { KXFloatButton } from '@/components/buttons/KXFloatButton';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { InfiniteColumnScrollPagination } from '@/components/lists/InfiniteColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { useTabPageViewTracking } from '@/services/analytics/useTabPageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { AddProductCell } from './AddProductCell';
import { InventoryFilterList } from './InventoryFilterList';
import { InventoryListingMenu } from './InventoryListingMenu';
import { InventorySearchBar } from './InventorySearchBar';
import { saveInventoryFilter } from './inventoryFilters';
import { inventoryGrid } from './inventoryGrid';
import { StoreFavoriteCell } from './StoreFavoriteCell';
import { useInventoryEditor } from './useInventoryEditor';
import { useInventoryProducts } from './useInventoryProducts';

const NAME_ROOM = 40;

/** The cells before the products: buttons to add products, and the storefront. */
const useLeadingCells = (create: () => void, publicListings: Listing[]) => {
  const openDashboard = useOpenSellerDashboard();
  const isCreator = useIsCreator();
  const canResell = useCurrentUserReadonlyProfile()?.features?.dropshipUI === true || isCreator;
  const createOwn = usePersistFn(create);
  const addCells = useMemo(() => {
    const resell = {
      title: 'Add Products from Kvr Catalog',
      onPress: () => openDashboard({ from: 'storefront_inventory_page', pagePath: '/catalog' }),
    };
    const own = { title: 'Add Your Own Products', onPress: createOwn };
    return [...(canResell ? [resell] : []), ...(isCreator ? [] : [own])].map(
      (cell) => new ColumnPrefixCell(AddProductCell, cell),
    );
  }, [canResell, isCreator, openDashboard, createOwn]);
  return useMemo(() => {
    const previewImages = publicListings.flatMap(({ defaultImage }) => defaultImage || []);
    const storefront = { count: publicListings.length, previewImages };
    return [...addCells, new ColumnPrefixCell(StoreFavoriteCell, storefront, 'storefront')];
  }, [addCells, publicListings]);
};

const Inventory = ({ sellerId }: { sellerId: string }) => {
  const { rpx, dimens } = useResponsiveContext();
  const { maxWidth, numColumns } = inventoryGrid(dimens.width, useIsMobileLayout(), rpx);
  const query$ = useStableRef(() => new BehaviorSubject(''));
  const { pagination, search, publicListings, featuredIds, onCreated, onChanged } =
    useInventoryProducts(sellerId);
  const { create, open, remove } = useInventoryEditor({ sellerId, onCreated, onChanged });
  const { show, hide } = useLoading();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  const prefixes = useLeadingCells(create, publicListings);
  const isCreator = useIsCreator();
  const isWeb = Platform.OS === 'web';
  useTabPageViewTracking((events) => events.sellerInventoryPageViewed());

  const save = (text: string) => {
    show();
    saveInventoryFilter(sellerId, text).catch(onErrorAlert).finally(hide);
  };
  return (
    <View style={styles.page}>
      <View style={[styles.header, { maxWidth: rpx(600), paddingVertical: rpx(10) }]}>
        <InventorySearchBar query$={query$} onSearch={search} onSave={save} />
        <InventoryFilterList
          userId={sellerId}
          onFilterPress={({ filter }) => {
            query$.next(filter);
            search(filter);
          }}
        />
      </View>
      <InfiniteColumnScrollPagination
        numColumns={numColumns}
        autoGrow={false}
        pagination={pagination}
        prefixes={prefixes}
        getHeight={(size) => size + NAME_ROOM}
        style={{ maxWidth }}
        contentContainerStyle={{ paddingHorizontal: rpx(10), paddingBottom: rpx(80) }}
        showsVerticalScrollIndicator={isWeb}
        renderScrollComponent={null}
        refreshWith="refresh"
        emptyComponent={
          <EmptyPlaceholder>
            <Typography.Label color={Colors.Gray3}>There is nothing here right now.</Typography.Label>
          </EmptyPlaceholder>
        }
        render={(listing, size) => (
          <ListingThumbnail
            listing={listing}
            size={size}
            nameStyle={styles.name}
            isFeatured={featuredIds.has(listing.id)}
            isKvrSourced={shouldDisplayKvrSourced(listing)}
            onPress={() => open(listing)}
            extraButton={() => (
              <InventoryListingMenu
                sellerId={sellerId}
                listing={listing}
                isFeatured={featuredIds.has(listing.id)}
                onDelete={remove}
              />
            )}
          />
        )}
      />
      {!isCreator && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Add a product"
          onPress={create}
          style={[styles.float, { right: rpx(16), bottom: rpx(16) }]}
        >
          <KXFloatButton>
            <PlusIcon fill="white" size={rpx(28)} />
          </KXFloatButton>
        </TouchableOpacity>
      )}
    </View>
  );
};

/** All of the signed-in seller's products, whether they are on the storefront or not. */
const InventoryTabContent = () => <SignedInOnly>{(uid) => <Inventory sellerId={uid} />}</SignedInOnly>;
export default InventoryTabContent;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  header: { width: '100%' },
  name: { color: 'white' },
  float: { position: 'absolute' },
});
