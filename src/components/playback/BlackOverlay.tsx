import { Image, StyleSheet, View, type ViewProps } from 'react-native';

export const kShowCaseOverlayImageSource = require('@assets/shows/overlay.png');

/** Shades what lies under it, so that white texts can be read on any picture. */
export const BlackOverlay = ({ style, ...view }: Omit<ViewProps, 'children'>) => (
  <View pointerEvents="none" {...view} style={[StyleSheet.absoluteFill, style]}>
    <Image source={kShowCaseOverlayImageSource} resizeMode="stretch" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
