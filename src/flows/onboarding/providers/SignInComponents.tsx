import type { ComponentType } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { FacebookIcon } from '@/components/icons/facebookIcons';
import type { IconProps } from '@/components/icons/useSvgProps';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { AppleLogo, EnvelopeIcon } from './signInIcons';

interface SignInButtonProps {
  onPress?: () => void;
  /** Shows a spinner, and ignores presses. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Width and height of the button. */
  size?: number;
  iconStyle?: { width?: number; height?: number };
  color?: string;
  activityIndicatorSize?: ActivityIndicatorProps['size'];
}

interface Look {
  label: string;
  background: string;
  fill: string;
  Icon: ComponentType<IconProps>;
  iconSize: { width: number; height: number };
  iconScale?: number;
}

const signInButton =
  ({ label, background, fill, Icon, iconSize, iconScale = 1 }: Look) =>
  ({
    onPress,
    loading = false,
    style,
    contentContainerStyle,
    size,
    iconStyle,
    color,
    activityIndicatorSize,
  }: SignInButtonProps) => {
    const { rpx } = useResponsiveContext();
    const side = size ?? rpx(50);
    const { width, height } = { ...iconSize, ...iconStyle };
    const square = { width: side, height: side, borderRadius: rpx(4), backgroundColor: background };
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        aria-busy={loading}
        disabled={loading}
        onPress={onPress}
        style={style}
      >
        <View style={[styles.square, square, contentContainerStyle]}>
          {loading ? (
            <ActivityIndicator color={color} size={activityIndicatorSize} />
          ) : (
            <Icon width={width * iconScale} height={height * iconScale} fill={color ?? fill} />
          )}
        </View>
      </TouchableOpacity>
    );
  };

export const SignInWithApple = signInButton({
  label: 'Sign in with Apple',
  background: 'black',
  fill: 'white',
  Icon: AppleLogo,
  iconSize: { width: 20, height: 24 },
});
export const LoginWithFacebook = signInButton({
  label: 'Log in with Facebook',
  background: '#3b5998',
  fill: 'white',
  Icon: FacebookIcon,
  iconSize: { width: 30, height: 30 },
});
export const LoginWithEmail = signInButton({
  label: 'Log in with e-mail',
  background: '#888',
  fill: 'black',
  Icon: EnvelopeIcon,
  iconSize: { width: 15, height: 15 },
  iconScale: 1.5,
});

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center', ...Shadow1Style },
});
