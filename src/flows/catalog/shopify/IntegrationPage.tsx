import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback } from 'react';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { TableCell } from '@/components/cells/TableCell';
import { TableSection } from '@/components/cells/TableSection';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useFetch } from '@/services/async/useFetch';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { ShopifyMark } from './ShopifyMark';
import type { ShopifyParamList } from './ShopifyParamList';

const linkStates = {
  checking: { text: 'Checking...', color: Colors.Black },
  active: { text: 'Active', color: Colors.Green },
  inactive: { text: 'Inactive', color: Colors.Red },
};

/**
 * Whether a Shopify shop is connected. Fetched again whenever the seller returns to the page; a failed first request
 * counts as not connected.
 */
const useLinkState = () => {
  const { shopifyService } = useServiceFactory();
  const [{ status, result }, refetch] = useFetch(
    useCallback(
      async () => shopifyService.shopifyApiControllerQueryStores({ sellerId: requireUserId() }),
      [shopifyService],
    ),
  );
  useOnPageReturn(refetch);
  if (status === 'loading') return linkStates.checking;
  return result?.stores?.length ? linkStates.active : linkStates.inactive;
};

const IntegrationPage = () => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation<StackNavigationProp<ShopifyParamList>>();
  const { text, color } = useLinkState();
  const connect = useCallbackWithPresentSellerOnboardingWhenNeeded(() => {
    AnalyticEvents.default.storeFrontManagementInventoryShopifySyncPressed();
    navigation.push('_shopifyConnect');
  });
  return (
    <PanelScrollView style={{ flex: 1 }}>
      <TableSection>
        <TableCell
          renderIcon={() => <ShopifyMark size={rpx(24)} style={{ marginRight: rpx(10) }} />}
          title="Shopify"
          subtitle={text}
          subTitleStyle={{ color }}
          onPress={connect}
        />
      </TableSection>
    </PanelScrollView>
  );
};
export default IntegrationPage;
