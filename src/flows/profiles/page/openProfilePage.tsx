import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import { AppContextProvider } from '@/appComponents/AppContext';
import type { RootStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import ProfilePageContentWrapper from './ProfilePageContentWrapper';

const Root = createStackNavigator<RootStackParamList>();
const Empty = () => null;
const Page = wrapNavigatorScreen(ProfilePageContentWrapper, { headerShown: false });

/** Tells the tests which page is open. */
export const container = createNavigationContainerRef<RootStackParamList>();

export type ProfileAddressName = 'profile' | 'sellerProfile' | 'userProfile';

/** For tests: opens a profile over an empty home page. The other pages that it can open are empty too. */
export const openProfilePage = <Name extends ProfileAddressName>(
  name: Name,
  params: RootStackParamList[Name],
) =>
  render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <AppContextProvider>
          <NavigationContainer
            ref={container}
            initialState={{ index: 1, routes: [{ name: 'home' }, { name, params }] }}
          >
            <Root.Navigator>
              <Root.Screen name="home" component={Empty} />
              <Root.Screen name="showcase" component={Empty} />
              <Root.Screen name="_anyVideoClips" component={Empty} />
              <Root.Screen name="profile" component={Page} />
              <Root.Screen name="sellerProfile" component={Page} />
              <Root.Screen name="userProfile" component={Page} />
            </Root.Navigator>
          </NavigationContainer>
        </AppContextProvider>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
