import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers need no `GestureHandlerRootView`, so the first visit needn't load the gesture library. */
export const AppRoot = memo(({ children }: PropsWithChildren) => <View style={styles.root}>{children}</View>);

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#000' } });
