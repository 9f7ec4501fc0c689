import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

/** The round background of a button that floats over a list. It becomes wider with its content. */
export const KXFloatButton = ({ children }: { children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const side = rpx(48);
  return (
    <Center
      style={[
        styles.face,
        { minWidth: side, height: side, borderRadius: side / 2, paddingHorizontal: rpx(10) },
      ]}
    >
      {children}
    </Center>
  );
};

const styles = StyleSheet.create({
  face: { backgroundColor: Colors.Purple, boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.45)' },
});
