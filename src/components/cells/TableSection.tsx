import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

/** Rows with inset hairlines between them. */
export const TableSection = ({ children }: { children?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return Children.map(
    children,
    (child, index) =>
      child !== null && (
        <>
          {index > 0 && <View style={[styles.separator, { marginLeft: rpx(15) }]} />}
          {child}
        </>
      ),
  );
};

const styles = StyleSheet.create({
  separator: { height: 1, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.Gray4 },
});
