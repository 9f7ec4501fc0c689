import { memo, type PropsWithChildren, Suspense, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import type { Listing } from '@/domain/listing/Listing';
import { WiredOpenBoxBanner } from '@/flows/pdp/openBox/WiredOpenBoxBanner';
import { useStoreOpenBoxInfo } from './useStoreOpenBoxInfo';

interface StoreOpenBoxInfoProps {
  storeId: string;
  listing: Listing | undefined;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const GROWTH = { duration: 150, easing: Easing.inOut(Easing.ease) };

const Growing = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const size = useSharedValue(0);
  useEffect(() => {
    size.value = withTiming(1, GROWTH);
  }, [size]);
  const growth = useAnimatedStyle(() => ({
    opacity: size.value,
    transform: [{ scale: 0.5 + size.value / 2 }],
  }));
  return <Animated.View style={[style, growth]}>{children}</Animated.View>;
};

const StoreOpenBoxInfo = ({ storeId, listing, style, contentContainerStyle }: StoreOpenBoxInfoProps) => {
  const isDark = useIsDarkMode();
  const openBoxInfo = useStoreOpenBoxInfo(storeId, listing);
  if (!openBoxInfo) return null;
  return (
    <Growing style={style}>
      <WiredOpenBoxBanner
        displayForStoreFav
        openBoxInfo={openBoxInfo}
        isDark={isDark}
        contentContainerStyle={contentContainerStyle}
      />
    </Growing>
  );
};

/** Tells a buyer what shipping costs at this store, before the first product is opened. */
export const WiredStoreOpenBoxInfo = memo((props: StoreOpenBoxInfoProps) => (
  <Suspense>
    <StoreOpenBoxInfo {...props} />
  </Suspense>
));
