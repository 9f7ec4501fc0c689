import { useEffect } from 'react';
import { GiftSelector } from '@/flows/referralGifting/catalogue/GiftSelector';
import { useWiredSelectableListingsQuery } from '@/flows/referralGifting/catalogue/useWiredSelectableListingsQuery';
import type { Delivery } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useClaimGiftFlowNavigation } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

const trackLeaving = () =>
  AnalyticEvents.default.referralGiftingClaimGiftFlowAlternativeGiftSelectPageBackButtonPressed();

export const ClaimOtherGiftPage = (delivery: Delivery) => {
  const navigation = useClaimGiftFlowNavigation();
  const { query, updateQuery } = useWiredSelectableListingsQuery();
  useEffect(() => navigation.addListener('beforeRemove', trackLeaving), [navigation]);
  return (
    <GiftSelector
      headerText="Please select your alternative gift"
      selectableListingsQuery={query}
      selectableListingsUpdateQuery={updateQuery}
      onSelectListing={(selectedGift) => {
        AnalyticEvents.default.referralGiftingClaimGiftFlowAlternativeGiftSelectPageGiftSelected();
        navigation.navigate('_chooseGiftDetail', { ...delivery, selectedGift });
      }}
    />
  );
};
