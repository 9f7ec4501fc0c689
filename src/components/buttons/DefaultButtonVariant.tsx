import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { FontFamily } from '@/components/look/FontFamily';
import { ButtonTextStyleProvider } from './ButtonTextStyleProvider';

/** The look of a `VariantButton` without a `Variant`, unless a `DefaultButtonVariantProvider` sets another one. */
export const DefaultButtonVariant = ({ style, children, ...touchable }: TouchableOpacityProps) => (
  <ButtonTextStyleProvider style={styles.text}>
    <TouchableOpacity accessibilityRole="button" {...touchable} style={[styles.frame, style]}>
      {children}
    </TouchableOpacity>
  </ButtonTextStyleProvider>
);

const styles = StyleSheet.create({
  frame: {
    height: 50,
    borderRadius: 25,
    minWidth: 80,
    paddingVertical: 0,
    paddingHorizontal: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontFamily: FontFamily.Bold, fontSize: 14, letterSpacing: -0.34, lineHeight: 22 },
});
