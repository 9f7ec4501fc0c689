import { StackActions } from '@react-navigation/native';
import { useUserProfileHandlerFactory } from '@/appComponents/commonActions/useUserProfileHandlerFactory';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { Profile } from '@/domain/profile/Profile';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';

/** In ms. Lets the closing animation of this page finish first. */
const LEAVING = 500;

/** Replaces the buy buttons of a product that is no longer for sale: leads to the seller's other products. */
export const NotForSaleActions = ({ seller }: { seller: Profile | undefined }) => {
  const { rpx } = useResponsiveContext();
  const navigation = usePurchaseNavigation();
  const rootNavigation = useRootNavigation();
  const openSeller = useUserProfileHandlerFactory({
    target: 'profile',
    handle: ({ type, params }) => {
      navigation.goBack();
      setTimeout(() => rootNavigation.dispatch(StackActions.push(type, params)), LEAVING);
    },
  });
  return (
    <StackLayout spacing={rpx(10)}>
      <Typography.Text size={rpx(12)} color={Colors.Gray7} align="center">
        This product is unavailable for purchase.
      </Typography.Text>
      <AsyncButton
        title="Explore Other Items from this Seller"
        backgroundColor={Colors.Black}
        onPress={() => openSeller(seller)}
      />
    </StackLayout>
  );
};
