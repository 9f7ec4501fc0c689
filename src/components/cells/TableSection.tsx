import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

/** Rows with inset hairlines between them. Hide a row here, not from within, or its line stays. */
export const TableSection = ({ children }: { children?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return Children.toArray(children)
    .filter(isValidElement)
    .map((row, index) => (
      <Fragment key={row.key}>
        {index > 0 && <View style={[styles.separator, { marginLeft: rpx(15) }]} />}
        {row}
      </Fragment>
    ));
};

const styles = StyleSheet.create({
  separator: { height: 1, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.Gray4 },
});
