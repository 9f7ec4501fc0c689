import { GiftSelector } from '@/flows/referralGifting/catalogue/GiftSelector';
import { useWiredSelectableListingsQuery } from '@/flows/referralGifting/catalogue/useWiredSelectableListingsQuery';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useSendGiftFlowNavigation } from './sendGiftNavigation';

export const SelectGiftPage = () => {
  const { navigate } = useSendGiftFlowNavigation();
  const { query, updateQuery } = useWiredSelectableListingsQuery();
  usePageViewTracking((events) => events.referralGiftPageViewed());
  return (
    <GiftSelector
      headerText="Choose a gift for a friend from the curated list below. Only new users are eligible to redeem the free gift. After creating an account, your friend will receive the free gift courtesy of Zezozoredaz!"
      selectableListingsQuery={query}
      selectableListingsUpdateQuery={updateQuery}
      onSelectListing={(gift) => {
        AnalyticEvents.default.referralGiftingSendGiftFlowGiftSelected();
        navigate('_selectGiftDetail', { gift });
      }}
    />
  );
};
