import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { PurchaseAnimationView } from '@/components/platform/PurchaseAnimationView';

/** On iOS, plays the purchase animation, with buyer and seller, over a live show. */
export const WiredNativePurchaseAnimationView = () => {
  const { tolvPurchaseAnimationRef } = useShowCaseContext();
  const { type } = useCurrentShow();
  if (Platform.OS !== 'ios' || type !== 'liveShow') return null;
  return (
    <KeyboardAvoidingView behavior="height" pointerEvents="none" style={StyleSheet.absoluteFill}>
      <PurchaseAnimationView ref={tolvPurchaseAnimationRef} />
    </KeyboardAvoidingView>
  );
};
