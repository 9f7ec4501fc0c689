import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface GradientButtonProps {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const GradientButton = ({ text, onPress, style, textStyle }: GradientButtonProps) => {
  const { rpx } = useResponsiveContext();
  const pill = { height: rpx(24), borderRadius: rpx(12) };
  return (
    <TouchableOnce onPress={onPress} style={[styles.button, pill, { minWidth: rpx(58) }, style]}>
      <LinearGradient
        start={{ x: 0.35, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        colors={['#EEF5DD', '#C7F009', '#86F702', '#7DFA00']}
        locations={[0, 0.75, 0.95, 1]}
        style={[styles.background, { borderRadius: rpx(12), paddingHorizontal: rpx(10) }]}
      >
        <Typography.Text bold size={rpx(10)} lineHeight={rpx(12)} color="#000" style={textStyle}>
          {text}
        </Typography.Text>
      </LinearGradient>
    </TouchableOnce>
  );
};

const styles = StyleSheet.create({
  button: { overflow: 'hidden' },
  background: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
