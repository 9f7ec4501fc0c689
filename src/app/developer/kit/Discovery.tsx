import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ScrollView, View } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import type { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { useConfiguredDiscoveryContentProviders } from '@/flows/discovery/rows/useConfiguredDiscoveryContentProviders';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** A discovery row: its placeholder, and its content below. */
const Row = ({ provider }: { provider: DiscoveryContentProviderBase }) => {
  const { vw } = useAppLayoutContext();
  const isAvailable = useLocalObservable(() => provider.available$(), [provider]);
  return (
    <>
      <View style={{ marginBottom: 15 }}>{provider.renderContentLoader({ containerWidth: vw })}</View>
      {isAvailable && provider.renderContent()}
    </>
  );
};

const Rows = () => (
  <ScrollView>
    {useConfiguredDiscoveryContentProviders().map((provider) => (
      <Row key={provider.key} provider={provider} />
    ))}
  </ScrollView>
);

// The preview depends on the route's name: it plays on the discovery tab, but wouldn't on the kit's own page.
const Tab = createBottomTabNavigator<{ discovery: undefined }>();

const Discovery = () => (
  <Tab.Navigator
    tabBar={() => null}
    screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: '#000' } }}
  >
    <Tab.Screen name="discovery" component={Rows} />
  </Tab.Navigator>
);
export default Discovery;
