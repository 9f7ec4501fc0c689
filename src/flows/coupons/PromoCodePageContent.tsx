import { type ReactNode, useState } from 'react';
import { ActivityIndicator, type ScrollViewProps, StyleSheet, TouchableOpacity, View } from 'react-native';
import { catchError, map, type Observable, of } from 'rxjs';
import { useGetItemHeight } from '@/appComponents/coupons/useGetItemHeight';
import { MAX_WIDTH_IN_DESKTOP } from '@/components/layout/MAX_WIDTH_IN_DESKTOP';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { errorMessage } from '@/services/errors/errorMessage';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { SimpleGrid } from './SimpleGrid';
import { useGridLayoutInfo } from './useGridLayoutInfo';

export interface PromoCodeListEntry {
  id: string;
  coupon: UniversalCoupon;
}

interface PromoCodePageContentProps<Entry> {
  coupons$: Observable<Entry[]>;
  renderCoupon: (cell: { item: Entry }) => ReactNode;
  onPressCoupon?: (entry: Entry) => void;
  emptyText: string;
}

const COLUMNS_ON_PHONES = 3;
const renderPanelScrollView = (props: ScrollViewProps) => <PanelScrollView {...props} />;

/** A grid of the coupons that `coupons$` emits. */
export const PromoCodePageContent = <Entry extends PromoCodeListEntry>({
  coupons$,
  renderCoupon,
  onPressCoupon,
  emptyText,
}: PromoCodePageContentProps<Entry>) => {
  const { rpx } = useResponsiveContext();
  const [itemWidth, gap] = [rpx(110), rpx(10)];
  const itemHeight = useGetItemHeight(itemWidth) + gap;
  const layout = useGridLayoutInfo({
    containerMaxWidthInDesktop: MAX_WIDTH_IN_DESKTOP,
    columnCountInMobile: COLUMNS_ON_PHONES,
    itemWidth,
    itemMinGap: gap,
  });
  const [attempt, setAttempt] = useState(0);
  const loaded = useLocalObservable(
    () =>
      coupons$.pipe(
        map((coupons) => ({ coupons, failure: undefined })),
        catchError((failure: unknown) => of({ coupons: [], failure: errorMessage(failure) })),
      ),
    [coupons$, attempt],
  );

  if (!loaded) return <ActivityIndicator aria-label="Loading" color={Colors.Gray3} style={styles.message} />;
  if (!loaded.coupons.length)
    return (
      <View style={styles.message}>
        <Typography.Text medium align="center" size={12} lineHeight={18} color={Colors.Gray7}>
          {loaded.failure ?? emptyText}
        </Typography.Text>
        {loaded.failure && (
          <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => setAttempt(attempt + 1)}>
            <Typography.Text medium align="center" size={12} lineHeight={24} color={Colors.Blue}>
              Retry
            </Typography.Text>
          </TouchableOpacity>
        )}
      </View>
    );
  return (
    <SimpleGrid
      {...layout}
      items={loaded.coupons}
      itemWidth={itemWidth}
      itemHeight={itemHeight}
      identifier={({ id }) => id}
      renderScrollComponent={renderPanelScrollView}
      style={styles.list}
      containerStyle={{ paddingVertical: gap }}
      render={(item) => (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => onPressCoupon?.(item)}
          style={{ marginBottom: gap }}
        >
          {renderCoupon({ item })}
        </TouchableOpacity>
      )}
    />
  );
};

const styles = StyleSheet.create({ message: { margin: 20 }, list: { flex: 1 } });
