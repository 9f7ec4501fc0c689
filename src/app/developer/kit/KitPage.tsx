import { Suspense } from 'react';
import { Linking, ScrollView, StyleSheet, Text } from 'react-native';
import { lazy } from '@/components/navigation/lazy';
import { kitSection } from './kitSection';
import { kitSections } from './sections';

const load = kitSections[kitSection ?? ''];
const Section = load && lazy(load);

/** Shows the pieces of the UI kit as the app uses them. */
const KitPage = () => {
  if (!Section)
    return (
      <ScrollView contentContainerStyle={styles.names}>
        {Object.keys(kitSections).map((name) => (
          <Text key={name} role="link" onPress={() => Linking.openURL(`/kit/${name}`)} style={styles.name}>
            {name}
          </Text>
        ))}
      </ScrollView>
    );
  return (
    <Suspense>
      <Section />
    </Suspense>
  );
};
export default KitPage;

const styles = StyleSheet.create({
  names: { padding: 24, gap: 16 },
  name: { color: '#fff', fontSize: 16 },
});
