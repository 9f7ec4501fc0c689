import { memo, useLayoutEffect } from 'react';
import { FlatList, StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Typography } from '@/components/look/Typography';
import { useExitBeforeLeaving } from '@/components/modals/useExitBeforeLeaving';
import { useProductSuggestions } from './useProductSuggestions';
import { WiredShopSearchBar } from './WiredShopSearchBar';

const easing = Easing.linear;
const BAR_RISE = 50;

interface ShopSearchPageProps {
  query?: string;
  onSearch?: (query: string) => void;
}

/** The search page, which opens over the shop and passes the text to `onSearch`. */
const ShopSearchPageContent = memo(({ query, onSearch }: ShopSearchPageProps) => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { suggestions, suggest } = useProductSuggestions();

  const shown = useSharedValue(0);
  useLayoutEffect(() => {
    shown.value = withTiming(1, { duration: 150, easing });
  }, [shown]);
  const { leave } = useExitBeforeLeaving({
    playExit: (whenPlayed) => {
      shown.value = withTiming(0, { duration: 50, easing }, () => {
        'worklet';
        scheduleOnRN(whenPlayed);
      });
    },
  });
  const pageMotion = useAnimatedStyle(() => ({ opacity: 0.5 + shown.value / 2 }));
  const barMotion = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: BAR_RISE * (1 - shown.value) }],
  }));

  const search = (text: string) => {
    leave();
    onSearch?.(text);
  };
  const insets = { paddingTop: Math.max(safeAreaInsets.top, rpx(15)), paddingBottom: safeAreaInsets.bottom };
  const corner = rpx(8);
  return (
    <Animated.View style={[styles.page, insets, pageMotion]}>
      <Animated.View style={[{ marginHorizontal: rpx(10) }, barMotion]}>
        <WiredShopSearchBar
          initialQuery={query}
          placeholder="Product names, stores, etc."
          onQueryChange={suggest}
          onSearch={search}
          onClose={leave}
        />
      </Animated.View>
      <FlatList
        data={suggestions}
        keyExtractor={(name) => name}
        keyboardShouldPersistTaps="handled"
        style={[styles.list, { marginTop: rpx(4) }]}
        contentContainerStyle={{ paddingHorizontal: rpx(12) }}
        ListHeaderComponent={
          suggestions.length ? (
            <Typography.Text role="heading" bold size={rpx(10)} lineHeight={rpx(22)} color="#fff">
              Suggestions
            </Typography.Text>
          ) : null
        }
        renderItem={({ item, index }) => (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => search(item)}
            style={[
              styles.row,
              { height: rpx(44), paddingHorizontal: rpx(10) },
              index === 0 ? { borderTopLeftRadius: corner, borderTopRightRadius: corner } : styles.divided,
              index === suggestions.length - 1 && {
                borderBottomLeftRadius: corner,
                borderBottomRightRadius: corner,
              },
            ]}
          >
            <Typography.Text semiBold size={rpx(12)} numberOfLines={1} color="#fff">
              {item}
            </Typography.Text>
          </TouchableOpacity>
        )}
      />
    </Animated.View>
  );
});
export default ShopSearchPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  list: { flex: 1 },
  row: { justifyContent: 'center', backgroundColor: 'rgba(38,38,38,1)' },
  divided: { borderTopWidth: 1, borderTopColor: '#191919' },
});
