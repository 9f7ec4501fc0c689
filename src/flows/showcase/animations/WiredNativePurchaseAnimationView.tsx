import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { PurchaseAnimationView } from '@/components/platform/PurchaseAnimationView';

/** Buyer and seller meet over a live show, on iPhones and iPads. */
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
