import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** Gradient colours, from top to bottom. */
const BottomActionButtonTheme = {
  default: { border: ['#EEF5DD', '#7DFA00'], background: ['#EEF5DD50', '#7DFA0050'] },
  lime: {
    border: ['rgba(196, 250, 0, 0.933)', 'rgb(196, 250, 0)'],
    background: ['rgba(228, 255, 95, 0.439)', 'rgba(228, 255, 95, 0.502)'],
  },
  grey: { border: ['#BFBFBF', '#0000000F'], background: ['#595959', '#595959'] },
  light: { border: ['#BFBFBF', '#0000000F'], background: ['#ffffff', '#ffffff'] },
} as const;

export interface BottomActionButtonProps extends PropsWithChildren {
  title?: string;
  theme?: keyof typeof BottomActionButtonTheme;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const PILL = 1000;

/** The pill-shaped button at the bottom of the chat's sheets. */
export const BottomActionButton = ({
  title,
  theme = 'default',
  disabled,
  style,
  onPress,
  children,
}: BottomActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { border, background } = BottomActionButtonTheme[disabled ? 'grey' : theme];
  return (
    <GradientBorder
      colors={border}
      innerBgColor={Colors.Black}
      borderWidth={Math.max(2, rpx(2))}
      borderRadius={PILL}
      style={[{ height: rpx(50) }, style]}
    >
      <LinearGradient colors={background} style={styles.fill}>
        <TouchableOnce disabled={disabled} onPress={onPress} style={[styles.fill, styles.center]}>
          {title && (
            <Typography.Text bold size={rpx(18)} numberOfLines={1} opacity={disabled ? 0.5 : 1}>
              {title}
            </Typography.Text>
          )}
          {children}
        </TouchableOnce>
      </LinearGradient>
    </GradientBorder>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, borderRadius: PILL },
  center: { alignItems: 'center', justifyContent: 'center' },
});
