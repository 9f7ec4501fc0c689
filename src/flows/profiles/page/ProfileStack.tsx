import type { StackNavigationOptions } from '@react-navigation/stack';
import type { PropsWithChildren, ReactElement } from 'react';
import { backArrowAlone } from '@/components/header/backArrowAlone';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { StatusBarFor } from '@/components/navigation/FlowFrame';
import { openOnce } from '@/components/navigation/openOnce';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import type { ProfileParamList } from '@/flows/profiles/context/ProfileParamList';
import { useStableRef } from '@/services/observables/useStableRef';
import { isShoppingScreen, profileScreensGenerator } from './profileScreensGenerator';

const Stack = createStackNavigator<ProfileParamList>();

const colorsOf = (isDark: boolean): StackNavigationOptions => {
  const backgroundColor = isDark ? 'black' : 'white';
  return {
    headerStyle: { backgroundColor },
    cardStyle: { backgroundColor },
    headerTitleStyle: { color: isDark ? 'white' : 'black' },
  };
};

const ShoppingPage = ({ children }: PropsWithChildren) => (
  <UserInterfaceIdiomProvider name="purchase" userInterfaceStyle="light">
    {useProfileContext().presentationType === 'screen' && <StatusBarFor userInterfaceStyle="light" />}
    <LayoutMeasurer>{children}</LayoutMeasurer>
  </UserInterfaceIdiomProvider>
);
const Layout = ({ route, children }: { route: { name: string }; children: ReactElement }) =>
  isShoppingScreen(route.name) ? <ShoppingPage>{children}</ShoppingPage> : children;

/** The stack of a profile page: the profile itself, and the screens that open within it. */
export const ProfileStack = () => {
  const { embedded, userInterfaceStyle } = useProfileContext();
  const screens = useStableRef(profileScreensGenerator);
  return (
    <Stack.Navigator
      initialRouteName="home"
      UNSTABLE_router={openOnce}
      screenLayout={Layout}
      screenOptions={({ route }) => ({
        ...backArrowAlone,
        headerTitleAlign: 'center',
        headerBackImage: embedded ? () => null : () => <ThemedBackIcon />,
        headerShadowVisible: false,
        ...colorsOf(userInterfaceStyle === 'dark' && !isShoppingScreen(route.name)),
      })}
    >
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  );
};
