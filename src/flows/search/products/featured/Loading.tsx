import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { StoreWithListingCardFrame } from './StoreWithListingCardFrame';
import { useFeaturedProductsLayout } from './useFeaturedProductsLayout';

interface LoadingProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** A placeholder with the size of the card that is loading. */
export const Loading = ({ width, style }: LoadingProps) => {
  const { rpx } = useResponsiveContext();
  const { cellHeight, cornerRadius } = useFeaturedProductsLayout(width);
  const frame = { width, height: cellHeight, borderRadius: cornerRadius, paddingVertical: rpx(10) };
  return (
    <StoreWithListingCardFrame style={[styles.frame, frame, style]}>
      <ActivityIndicator aria-label="Loading" />
    </StoreWithListingCardFrame>
  );
};

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
