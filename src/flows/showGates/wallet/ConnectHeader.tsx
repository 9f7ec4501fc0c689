import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ConnectHeaderProps {
  avatar?: string | null;
  title: string;
  subtitle?: string;
}

export const ConnectHeader = ({ avatar, title, subtitle }: ConnectHeaderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.header, { gap: rpx(8) }]}>
      {avatar ? (
        <BorderRing borderColor={Colors.Lime} borderWidth={2}>
          <Avatar avatar={avatar} size={100} />
        </BorderRing>
      ) : (
        <AppIcon />
      )}
      <Typography.Text semiBold size={18} align="center">
        {title}
      </Typography.Text>
      {subtitle && (
        <Typography.Text size={12} align="center">
          {subtitle}
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ header: { alignItems: 'center' } });
