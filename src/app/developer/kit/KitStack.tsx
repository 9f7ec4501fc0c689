import { NavigationContainer, NavigationIndependentTree, type ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import type { PageScreen } from '@/components/navigation/wrapPage';

const Stack = createStackNavigator<ParamListBase>();

/** A kit section's own navigation stack. It starts with the first page, and each page gets a browser history entry. */
export const KitStack = ({ pages }: { pages: Record<string, PageScreen> }) => {
  const [linking] = useState(() => ({
    prefixes: [],
    getStateFromPath: () => ({ routes: [{ name: Object.keys(pages)[0] ?? '' }] }),
    getPathFromState: () => location.pathname,
  }));
  return (
    <NavigationIndependentTree>
      <NavigationContainer linking={linking} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerBackTitle: ' ' }}>
          {spreadScreens(Stack.Screen, pages)}
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
};
