import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { StoreCategorySettingsParams } from '@/components/navigation/routes';
import type { ProfilePreview } from '@/domain/profile/ProfilePreview';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface StoreInfoParams {
  onPreview?: (preview: ProfilePreview) => void;
  /** Answers true when it has counted the page view itself. */
  onPageViewed?: (events: AnalyticEvents) => boolean;
}

/** The pages of `StoreSetUpScreens` by name. */
export type StoreSetUpParamList = {
  _storeReel: undefined;
  _storeInfo: StoreInfoParams;
  _storeCategorySettings: StoreCategorySettingsParams;
  _seller_businessLocation: undefined;
  _shippingOptions: undefined;
  _storefrontListings: { isSellerOnboardingMode?: boolean } | undefined;
};

/** The stack in which the calling page stands: that of the settings, or the checklist's. */
export const useStoreSetUpNavigation = () => useNavigation<StackNavigationProp<StoreSetUpParamList>>();
