import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import type { HomeTabParamList, RootStackParamList } from '@/components/navigation/routes';
import { DiscoveryContextProvider } from '@/flows/discovery/contexts/DiscoveryContext';
import { DiscoveryGlobalContext } from '@/flows/discovery/contexts/DiscoveryGlobalContext';
import type { TopCategoryItem } from '@/flows/discovery/contexts/topCategories';
import { sleep } from '@/services/async/sleep';
import { DiscoveryTopNavBar } from './DiscoveryTopNavBar';

const categories: TopCategoryItem[] = [
  { id: 'row-1', name: 'Toys', urlCode: 'toys' },
  { id: 'row-2', name: 'Tech', urlCode: 'tech' },
];
const Tab = createBottomTabNavigator<HomeTabParamList>();
// A tab navigator instead of the root stack, because tabs have no animations.
const Root = createBottomTabNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();

const Discovery = ({ route }: { route: { params?: { categoryUrlCode?: string } } }) => (
  <DiscoveryContextProvider categoryUrlCode={route.params?.categoryUrlCode}>
    <DiscoveryTopNavBar />
  </DiscoveryContextProvider>
);
const Category = ({ route }: { route: { params: { categoryId: string } } }) => (
  <DiscoveryContextProvider activeCategoryId={route.params.categoryId}>
    <DiscoveryTopNavBar />
  </DiscoveryContextProvider>
);
const Home = () => (
  <Tab.Navigator>
    <Tab.Screen name="discovery" component={Discovery} />
  </Tab.Navigator>
);
const settle = () => act(() => sleep(50));
const openApp = async (topCategoryItems = categories) => {
  render(
    <AppLayoutProvider>
      <DiscoveryGlobalContext value={{ topCategoryItems }}>
        <NavigationContainer ref={container}>
          <Root.Navigator>
            <Root.Screen name="home" component={Home} />
            <Root.Screen name="categoryDiscovery" component={Category} />
          </Root.Navigator>
        </NavigationContainer>
      </DiscoveryGlobalContext>
    </AppLayoutProvider>,
  );
  await settle();
};
const press = (name: string) => {
  // Pages beneath the current one stay mounted, so the last chip is that of the page in front.
  const chip = screen.getAllByRole('tab', { name }).at(-1);
  if (chip) fireEvent.press(chip);
  return settle();
};
const place = () => container.getCurrentRoute();

test('a chip opens its category, also from another category’s page, and "Home" clears the category', async () => {
  await openApp();
  expect(screen.getAllByRole('tab', { name: /Home|Toys|Tech/ })).toHaveLength(3);
  await press('Toys');
  expect(place()).toMatchObject({ name: 'discovery', params: { categoryUrlCode: 'toys' } });
  await press('Home');
  expect(place()?.params).toEqual({ categoryUrlCode: undefined });

  act(() => container.navigate('categoryDiscovery', { categoryId: 'row-1' }));
  await settle();
  await press('Tech');
  expect(place()).toMatchObject({ name: 'discovery', params: { categoryUrlCode: 'tech' } });
});

test('"Home" is selected while the categories are still loading', async () => {
  await openApp([]);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Home');
});
