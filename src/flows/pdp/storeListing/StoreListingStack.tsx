import { CommonActions } from '@react-navigation/native';
import type { StackCardStyleInterpolator } from '@react-navigation/stack';
import { type ReactNode, useEffect } from 'react';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { backArrowAlone } from '@/components/header/backArrowAlone';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobilePhone } from '@/components/layout/useIsMobilePhone';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { openOnce } from '@/components/navigation/openOnce';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import type { Listing } from '@/domain/listing/Listing';
import { PromoCodeScreens } from '@/flows/coupons/PromoCodeScreens';
import { ListingDetailScreens } from '@/flows/pdp/ListingDetailScreens';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import { UseHook } from '@/services/async/UseHook';

const Stack = createStackNavigator<ShowCaseActionParamList>();
const FIRST = '_listingDetail';
const screens = { ...ListingDetailScreens, ...PurchaseScreens, ...PromoCodeScreens };

interface StoreListingStackProps {
  listing: Listing;
  screenParams: object;
  /** The width of the purchase steps, if they leave the product's pictures in view beside them. */
  stepsWidth?: number;
  /** Floats over the product's page, and disappears when the next page opens. */
  overProduct?: ReactNode;
  /** Called when the buyer comes back to the product's page. Its price or stock may have changed meanwhile. */
  onReturn: () => void;
}

/** Updates the first page's params when a newer version of the listing arrives. */
const RefreshListing = ({ listing, refresh }: { listing: Listing; refresh: (listing: Listing) => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new listing counts, `refresh` is always new
  useEffect(() => refresh(listing), [listing]);
  return null;
};

/** Every page after the first fades in over the text column only. */
const besidePictures =
  (width: number): StackCardStyleInterpolator =>
  ({ index, current, layouts }) =>
    index === 0
      ? {}
      : {
          containerStyle: { marginLeft: layouts.screen.width - width },
          cardStyle: { opacity: current.progress },
        };

/**
 * Whether the window may get wide enough to show the product beside the purchase steps. The product's page then has to
 * stay rendered.
 */
const useMayWiden = () => !useIsMobilePhone() || isDesktopBrowser();

/** The product's page and the pages for buying it, in a stack of their own. */
export const StoreListingStack = ({
  listing,
  screenParams,
  stepsWidth,
  overProduct,
  onReturn,
}: StoreListingStackProps) => (
  <Stack.Navigator
    initialRouteName={FIRST}
    UNSTABLE_router={openOnce}
    screenLayout={({ route, children }) => (
      <LayoutMeasurer>
        {route.name === FIRST && <UseHook hook={useOnPageReturn} arg={onReturn} />}
        {children}
      </LayoutMeasurer>
    )}
    layout={({ children, state, navigation }) => (
      <>
        {children}
        {state.index === 0 && overProduct}
        <RefreshListing
          listing={listing}
          refresh={(latest) =>
            navigation.dispatch({
              ...CommonActions.setParams({ listing: latest }),
              source: state.routes[0]?.key,
            })
          }
        />
      </>
    )}
    screenOptions={{
      ...backArrowAlone,
      headerMode: 'float',
      cardStyle: { backgroundColor: 'white' },
      detachPreviousScreen: !useMayWiden(),
      ...(stepsWidth !== undefined && {
        headerMode: 'screen',
        cardStyleInterpolator: besidePictures(stepsWidth),
      }),
    }}
  >
    {spreadScreens(Stack.Screen, screens, FIRST, { listing, ...screenParams })}
  </Stack.Navigator>
);
