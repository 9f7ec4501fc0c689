import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';

const backgrounds = { dark: '#000', light: '#fff' };

/** Shows the same samples in the dark style of shows and in the light style of the shop. */
export const BothStyles = ({ children }: PropsWithChildren) => {
  const isMobile = useIsMobileLayout();
  return (
    <ScrollView contentContainerStyle={!isMobile && styles.beside}>
      {(['dark', 'light'] as const).map((style) => (
        <UserInterfaceIdiomProvider key={style} name={`kit-${style}`} userInterfaceStyle={style}>
          <View style={[styles.page, !isMobile && styles.half, { backgroundColor: backgrounds[style] }]}>
            {children}
          </View>
        </UserInterfaceIdiomProvider>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  beside: { flexDirection: 'row', minHeight: '100%' },
  half: { flex: 1 },
  page: { padding: 20, gap: 28 },
});
