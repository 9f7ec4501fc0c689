import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { isWeb } from '@/services/environment';

/** What is typed or bid on phones stands where the lower banner is. */
export const useLowerBannerFade = () => {
  const bidSheet = useAuctionBidding()?.actionSheet;
  const keyboardOpacity = useSharedValue(1);
  useEffect(() => {
    if (isWeb) return;
    const [show, hide] =
      Platform.OS === 'ios'
        ? (['keyboardWillShow', 'keyboardWillHide'] as const)
        : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listening = [
      Keyboard.addListener(show, () => keyboardOpacity.set(0)),
      Keyboard.addListener(hide, () => keyboardOpacity.set(1)),
    ];
    return () => {
      for (const listener of listening) listener.remove();
    };
  }, [keyboardOpacity]);
  return useAnimatedStyle(() => ({
    opacity: withTiming(bidSheet && bidSheet.height.value > 0 ? 0 : keyboardOpacity.value, { duration: 250 }),
  }));
};
