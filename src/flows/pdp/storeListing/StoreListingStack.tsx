import { CommonActions } from '@react-navigation/native';
import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { type ReactNode, useEffect } from 'react';
import { Platform } from 'react-native';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import type { Listing } from '@/domain/listing/Listing';
import { PurchaseScreens } from '@/flows/purchase/PurchaseScreens';
import type { ShowCaseActionParamList } from '@/flows/showcase/context/ShowCaseActionParamList';

const Stack = createStackNavigator<ShowCaseActionParamList>();
const FIRST = '_listingDetail';

interface StoreListingStackProps {
  listing: Listing;
  screenParams: object;
  /** The steps of a purchase leave the product's pictures in view. */
  stepsWidth?: number;
}

/** Hands the first page what becomes known of its listing only later. */
const RefreshListing = ({ listing, refresh }: { listing: Listing; refresh: (listing: Listing) => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new listing is news
  useEffect(() => refresh(listing), [listing]);
  return null;
};

const OwnRoom = ({ children }: { children: ReactNode }) => <LayoutMeasurer>{children}</LayoutMeasurer>;

/** The product and every step of buying it, in a stack of their own. */
export const StoreListingStack = ({ listing, screenParams, stepsWidth }: StoreListingStackProps) => (
  <Stack.Navigator
    initialRouteName={FIRST}
    screenLayout={OwnRoom}
    layout={({ children, state, navigation }) => (
      <>
        {children}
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
    screenOptions={({ route }) => ({
      headerBackTitle: ' ',
      headerMode: 'screen',
      cardStyle: [
        { backgroundColor: 'white' },
        Platform.OS === 'web' && { flex: 1 },
        route.name !== FIRST && stepsWidth !== undefined && { alignSelf: 'flex-end', width: stepsWidth },
      ],
      ...(stepsWidth !== undefined && {
        detachPreviousScreen: false,
        cardStyleInterpolator: CardStyleInterpolators.forFadeFromCenter,
      }),
    })}
  >
    {spreadScreens(Stack.Screen, PurchaseScreens, FIRST, { listing, ...screenParams })}
  </Stack.Navigator>
);
