import { useEffect } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAuctionBidSheet } from '@/flows/showcase/auction/context/AuctionBidSheetContext';
import { isWeb } from '@/services/environment';

export interface KeyboardReports {
  onKeyboardDidShow?: () => void;
  onKeyboardDidHide?: () => void;
}

/** Hides the lower banner while the keyboard or the price entry pushes other content up to it. */
export const useLowerBannerFade = ({ onKeyboardDidShow, onKeyboardDidHide }: KeyboardReports = {}) => {
  const bidSheet = useAuctionBidSheet();
  const keyboardOpacity = useSharedValue(1);
  useEffect(() => {
    if (isWeb) return;
    const [show, hide] =
      Platform.OS === 'ios'
        ? (['keyboardWillShow', 'keyboardWillHide'] as const)
        : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const onShow = () => {
      keyboardOpacity.set(0);
      onKeyboardDidShow?.();
    };
    const onHide = () => {
      keyboardOpacity.set(1);
      onKeyboardDidHide?.();
    };
    const listening = [Keyboard.addListener(show, onShow), Keyboard.addListener(hide, onHide)];
    return () => {
      for (const listener of listening) listener.remove();
      // With the listeners gone, nothing else would report that the keyboard closes.
      onHide();
    };
  }, [keyboardOpacity, onKeyboardDidShow, onKeyboardDidHide]);
  return useAnimatedStyle(() => {
    const opacity = bidSheet && bidSheet.height.value > 0 ? 0 : keyboardOpacity.value;
    return { opacity: withTiming(opacity, { duration: 250 }), pointerEvents: opacity ? 'auto' : 'none' };
  });
};
