import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { SellerApplicationStep } from '@/flows/seller-application/form/sellerApplicationFields';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';

/** Sets the form's step to that of the page in front, also after going back. */
export const useSellerApplicationStep = (step: SellerApplicationStep) => {
  const { form, headerVisible$ } = useSellerApplicationContext();
  const setStep = form.update.step;
  useFocusEffect(
    useCallback(() => {
      setStep(step);
      if (!headerVisible$.value) headerVisible$.next(true);
    }, [setStep, step, headerVisible$]),
  );
};
