import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface CellProps {
  title: string;
  accessory?: ReactNode;
  children?: ReactNode;
}

export const Cell = ({ title, accessory, children }: CellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.cell, { paddingVertical: rpx(14), gap: rpx(8) }]}>
      <View style={[styles.head, { minHeight: rpx(24) }]}>
        <Typography.Title level={5}>{title}</Typography.Title>
        {accessory}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.Gray8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
