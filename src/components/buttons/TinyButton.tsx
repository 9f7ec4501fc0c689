import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { isLightColor } from './isLightColor';
import { TouchableOnce } from './TouchableOnce';

interface TinyButtonProps {
  title?: string;
  onPress?: () => void;
  backgroundColor?: string;
  /** True for white text, false for black. By default, the background decides. */
  whiteText?: boolean;
  /** Hides title and icon behind a spinner. The button still takes presses: the caller must ignore a second one. */
  loading?: boolean;
  icon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  textCss?: StyleProp<TextStyle>;
  href?: string;
  buttonProps?: Omit<TouchableOpacityProps, 'onPress'>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const TinyButton = memo(
  ({
    title,
    onPress,
    backgroundColor,
    whiteText,
    loading,
    icon,
    textStyle,
    textCss,
    href,
    buttonProps,
    style,
    testID,
  }: TinyButtonProps) => {
    const { rpx } = useResponsiveContext();
    const { primaryLightColor } = useTheme().colors;
    const shownBackground = backgroundColor ?? primaryLightColor;
    const color = (whiteText ?? !isLightColor(shownBackground)) ? Colors.White : Colors.Black;
    const link = Platform.OS === 'web' && href && { href, hrefAttrs: { target: 'blank', rel: 'noopener' } };
    const look: ViewStyle = {
      minHeight: rpx(24),
      minWidth: rpx(60),
      borderRadius: rpx(12),
      paddingVertical: 0,
      paddingHorizontal: rpx(20),
      backgroundColor: shownBackground,
    };
    return (
      <TouchableOnce
        accessibilityRole={href ? 'link' : 'button'}
        aria-label={title}
        onPress={onPress}
        testID={testID}
        {...link}
        style={[styles.row, look, style]}
        {...buttonProps}
      >
        {icon && <View style={loading && styles.hidden}>{icon}</View>}
        <Text
          numberOfLines={1}
          aria-hidden={loading}
          style={[styles.title, { fontSize: rpx(10), color }, textCss, textStyle, loading && styles.hidden]}
        >
          {title}
        </Text>
        {loading && <ActivityIndicator size="small" color={color} style={styles.spinner} />}
      </TouchableOnce>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: 'Montserrat-Bold' },
  // Not removed: the button would become narrower, and its neighbours would move.
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, transform: [{ scale: 0.7 }] },
});
