import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The margins and columns that form pages share. */
export const useFormListStyles = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () =>
      StyleSheet.create({
        listItem: { marginVertical: rpx(5), marginHorizontal: rpx(20) },
        listItem2: { marginBottom: rpx(18), marginHorizontal: rpx(16) },
        bottomAction: {
          marginTop: 'auto',
          marginRight: rpx(20),
          marginBottom: rpx(10),
          marginLeft: rpx(20),
        },
        rowSpan: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: rpx(16) },
        rowSpanInput: { width: rpx(158), height: rpx(52) },
        container: { marginHorizontal: rpx(16) },
        rowLayout: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
        columnLayout: { flexDirection: 'column' },
        input: { width: '48%', marginBottom: rpx(12) },
        fullWidthInput: { width: '100%' },
      }),
    [rpx],
  );
};
