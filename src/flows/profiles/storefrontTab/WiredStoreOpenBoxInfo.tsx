import { memo, Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { Easing, Keyframe } from 'react-native-reanimated';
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

const grow = new Keyframe({
  0: { opacity: 0, transform: [{ scale: 0.5 }] },
  100: { opacity: 1, transform: [{ scale: 1 }], easing: Easing.inOut(Easing.ease) },
}).duration(150);

const StoreOpenBoxInfo = ({ storeId, listing, style, contentContainerStyle }: StoreOpenBoxInfoProps) => {
  const isDark = useIsDarkMode();
  const openBoxInfo = useStoreOpenBoxInfo(storeId, listing);
  if (!openBoxInfo) return null;
  return (
    <Animated.View entering={grow} style={style}>
      <WiredOpenBoxBanner
        displayForStoreFav
        openBoxInfo={openBoxInfo}
        isDark={isDark}
        contentContainerStyle={contentContainerStyle}
      />
    </Animated.View>
  );
};

/** Tells a buyer what shipping costs at this store, before the first product is opened. */
export const WiredStoreOpenBoxInfo = memo((props: StoreOpenBoxInfoProps) => (
  <Suspense>
    <StoreOpenBoxInfo {...props} />
  </Suspense>
));
