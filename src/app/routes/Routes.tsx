import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, lazy, memo } from 'react';
import { StyleSheet } from 'react-native';
import { defaultPageMeta } from '@/components/navigation/defaultPageMeta';
import { PageLoading } from '@/components/navigation/PageLoading';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { pages } from './pages';
import { reuseOpenPages } from './reuseOpenPages';

const Stack = createStackNavigator<RootStackParamList>();

const styles = StyleSheet.create({ dark: { backgroundColor: '#000' } });
const options = {
  headerShown: false,
  animation: 'none',
  suspenseFallback: <PageLoading style={styles.dark} />,
} as const;
const screens = Object.fromEntries(
  Object.entries(pages).map(([name, load]) => [
    name,
    wrapLazyNavigatorScreen(
      lazy(load as () => Promise<{ default: ComponentType }>),
      options,
      defaultPageMeta,
    ),
  ]),
);

export const Routes = memo(() => (
  <Stack.Navigator
    initialRouteName="home"
    screenOptions={{ headerBackTitle: ' ' }}
    UNSTABLE_router={reuseOpenPages}
  >
    {spreadScreens(Stack.Screen, screens)}
  </Stack.Navigator>
));
