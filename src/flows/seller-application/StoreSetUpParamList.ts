import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { StoreCategorySettingsParams } from '@/components/navigation/routes';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface StoreInfoParams {
  onPreview?: (preview: ProfilePreview) => void;
  /** Lets the opener log its own page-view event. Return true to suppress the default one. */
  onPageViewed?: (events: AnalyticEvents) => boolean;
}

export type StoreSetUpParamList = {
  _storeReel: undefined;
  _storeInfo: StoreInfoParams;
  _storeCategorySettings: StoreCategorySettingsParams;
  _seller_businessLocation: undefined;
  _shippingOptions: undefined;
  _storefrontListings: { isSellerOnboardingMode?: boolean } | undefined;
};

/** Navigation of the stack around the calling page: that of the settings or of the checklist. */
export const useStoreSetUpNavigation = () => useNavigation<StackNavigationProp<StoreSetUpParamList>>();
