import { ActivityIndicator, type ColorValue, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useButtonTextStyle } from './ButtonTextStyleProvider';
import { VariantButton, type VariantButtonProps } from './VariantButton';

export interface LoadableButtonProps extends VariantButtonProps {
  loading?: boolean;
  activityIndicatorColor?: ColorValue;
}

/** Always leaves room for the spinner, so that the label never moves. */
export const LoadableButton = ({
  loading = false,
  activityIndicatorColor,
  disabled = loading,
  style,
  children,
  ...button
}: LoadableButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <VariantButton {...button} disabled={disabled} style={[styles.row, style]}>
      <Spinner color={activityIndicatorColor} isVisible={loading} />
      {children}
      <View style={{ paddingRight: rpx(24) }} />
    </VariantButton>
  );
};

const Spinner = ({ color, isVisible }: { color?: ColorValue; isVisible: boolean }) => {
  const { rpx } = useResponsiveContext();
  const textColor = useButtonTextStyle().color;
  return (
    <ActivityIndicator
      size={20}
      color={color ?? textColor ?? Colors.White}
      style={{ opacity: isVisible ? 1 : 0, marginRight: rpx(4) }}
    />
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
