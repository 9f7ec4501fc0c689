import { StyleSheet } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  upright: { height: '100%', maxWidth: '100%', aspectRatio: 9 / 16, alignSelf: 'center' },
});

/** Layout of live video: the whole screen on phone layouts, an upright picture in the middle of wide ones. */
export const useCanvasLayoutStyle = () => (useIsMobileLayout() ? styles.whole : styles.upright);
