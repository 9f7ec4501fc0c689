import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';

interface LoginHeaderProps {
  /** Picture of the user who invited the visitor. Without it the app's icon is shown. */
  avatar?: string;
  title: string;
  subtitle?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

export const LoginHeader = ({ avatar, title, subtitle, titleStyle, subTitleStyle }: LoginHeaderProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryLightColor } = useTheme().colors;
  return (
    <View style={styles.column}>
      {avatar ? (
        <BorderRing borderColor={primaryLightColor}>
          <Avatar avatar={avatar} size={rpx(60)} />
        </BorderRing>
      ) : (
        <AppIcon />
      )}
      <Typography.Text
        role="heading"
        align="center"
        size={rpx(18)}
        mt={rpx(10)}
        style={[{ fontFamily: FontFamily.SemiBold }, titleStyle]}
      >
        {title}
      </Typography.Text>
      {subtitle && (
        <Typography.Text
          align="center"
          color={Colors.Gray7}
          size={rpx(12)}
          mt={rpx(2)}
          style={[{ fontFamily: FontFamily.Medium }, subTitleStyle]}
        >
          {subtitle}
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
