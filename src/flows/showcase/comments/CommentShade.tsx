import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { FadeTop } from '@/components/platform/FadeTop';

/** Darkens the video behind the comments: in wide layouts they reach halfway up, where it may be bright. */
export const CommentShade = () => (
  <View pointerEvents="none" style={styles.place}>
    <FadeTop style={styles.shade}>
      <LinearGradient
        colors={['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.5)', 'transparent']}
        locations={[0, 0.6, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.shade}
      />
    </FadeTop>
  </View>
);

const styles = StyleSheet.create({
  // Reaches from the window's lower left corner to a little beyond the comments.
  place: { position: 'absolute', top: 0, right: -120, bottom: -160, left: -120 },
  shade: { flex: 1 },
});
