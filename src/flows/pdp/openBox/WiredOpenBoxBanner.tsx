import { memo } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { OpenBoxBannerView } from './OpenBoxBannerView';
import { openBoxCard } from './openBoxCard';

interface WiredOpenBoxBannerProps {
  openBoxInfo: OpenBoxInfo | undefined;
  explicitFreeShipping?: boolean;
  displayForStoreFav?: boolean;
  shippingToUsOnly?: boolean;
  isDark?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Explains the shipping costs, also of later orders. A press opens the details, or the first order of an open box. */
export const WiredOpenBoxBanner = memo(
  ({
    openBoxInfo,
    shippingToUsOnly,
    isDark,
    contentContainerStyle,
    style,
    ...place
  }: WiredOpenBoxBannerProps) => {
    const { pdp } = usePublicConfig();
    const navigation = usePurchaseNavigation();
    const rootNavigation = useRootNavigation();
    const card = openBoxCard({ openBoxInfo, shippingToUsOnly, ...place, texts: pdp?.openbox });
    if (!card) return null;
    const { opens, ...texts } = card;
    const view = (
      <OpenBoxBannerView
        {...texts}
        shippingToUsOnly={shippingToUsOnly}
        shippingToUsOnlyText={pdp?.shipping_to_us_only}
        isDark={isDark}
        style={contentContainerStyle}
      />
    );
    if (!openBoxInfo) return view;
    const open = () => {
      if (opens?.type === 'order')
        rootNavigation.push('ordersFlow', {
          screen: 'orderDetail',
          params: { orderId: opens.orderId, onPageViewed: (events) => events.userOrderDetailPageViewed() },
        });
      if (opens?.type === 'shippingFee') {
        const { type: _, ...params } = opens;
        navigation.push('_shippingFeeInfo', params);
      }
    };
    return (
      <TouchableOpacity accessibilityRole={opens && 'button'} disabled={!opens} onPress={open} style={style}>
        {view}
      </TouchableOpacity>
    );
  },
);
