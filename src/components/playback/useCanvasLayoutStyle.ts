import { StyleSheet } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  upright: { height: '100%', maxWidth: '100%', aspectRatio: 9 / 16, alignSelf: 'center' },
});

/** Where live video stands: all over a phone, upright in the middle of a wide window. */
export const useCanvasLayoutStyle = () => (useIsMobileLayout() ? styles.whole : styles.upright);
