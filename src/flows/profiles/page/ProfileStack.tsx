import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import type { ProfileParamList } from '@/flows/profiles/context/ProfileParamList';
import { useStableRef } from '@/services/observables/useStableRef';
import { profileScreensGenerator } from './profileScreensGenerator';

const Stack = createStackNavigator<ProfileParamList>();

const colorsOf = (isDark: boolean): StackNavigationOptions => {
  const backgroundColor = isDark ? 'black' : 'white';
  return {
    headerStyle: { backgroundColor },
    cardStyle: { flex: 1, backgroundColor },
    headerTitleStyle: { color: isDark ? 'white' : 'black' },
  };
};

/** The profile, and whatever is opened from it without leaving it. */
export const ProfileStack = () => {
  const { embedded, userInterfaceStyle } = useProfileContext();
  const screens = useStableRef(profileScreensGenerator);
  return (
    <Stack.Navigator
      initialRouteName="home"
      screenOptions={{
        headerBackTitle: ' ',
        headerTitleAlign: 'center',
        headerBackImage: embedded ? () => null : () => <ThemedBackIcon />,
        headerShadowVisible: false,
        ...colorsOf(userInterfaceStyle === 'dark'),
      }}
    >
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  );
};
