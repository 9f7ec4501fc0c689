import { CommonActions, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useNavBack } from '@/components/navigation/useNavBack';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';

/** Closes a checkout that opens with its order placed. Answers what marks it so. */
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
