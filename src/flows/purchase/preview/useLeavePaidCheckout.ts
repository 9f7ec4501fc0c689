import { CommonActions, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useNavBack } from '@/components/navigation/useNavBack';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';

/**
 * Closes a checkout that opens again after its order was placed, for example through the browser's history. Returns a
 * function that marks the order as placed.
 */
export const useLeavePaidCheckout = (hasOrder = false) => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const navBack = useNavBack();
  const [wasPaid] = useState(hasOrder);
  useFocusEffect(
    useCallback(() => {
      if (wasPaid) navBack();
    }, [wasPaid, navBack]),
  );
  return () => navigation.dispatch({ ...CommonActions.setParams({ hasOrder: true }), source: key });
};
