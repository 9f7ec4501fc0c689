import { lazy, Suspense, useMemo } from 'react';
import { Linking, ScrollView, StyleSheet, Text } from 'react-native';
import { kitSections } from './sections';

/** Shows the pieces of the UI kit as the app uses them. */
const KitPage = ({ section }: { section: string }) => {
  const Section = useMemo(() => {
    const load = kitSections[section];
    return load && lazy(load);
  }, [section]);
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
