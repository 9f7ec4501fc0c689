import { StyleSheet, View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

export const ListingThumbnailContentContainer = ({ size, style, ...view }: ViewProps & { size: number }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View {...view} style={[styles.frame, { width: size, height: size, borderRadius: rpx(16) }, style]} />
  );
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: Colors.White } });
