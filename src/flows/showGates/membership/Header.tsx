import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface HeaderProps {
  icon: ReactNode;
  title?: string;
  subtitle?: string;
}

export const Header = ({ icon, title, subtitle }: HeaderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.header, { gap: rpx(14) }]}>
      {icon}
      {title && (
        <Typography.Text semiBold size={18} align="center">
          {title}
        </Typography.Text>
      )}
      {subtitle && (
        <Typography.Text size={12} align="center">
          {subtitle}
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ header: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
