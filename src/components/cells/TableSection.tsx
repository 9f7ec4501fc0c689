import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

/** Rows with inset separators. To hide a row, leave it out of `children`: one that renders null keeps its separator. */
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
