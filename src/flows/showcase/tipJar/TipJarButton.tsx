import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { ListingName } from '@/components/listings/ListingName';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';

interface TipJarButtonProps {
  size: number;
  hideTitle?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The tip jar as a tile among products. */
export const TipJarButton = ({ size, hideTitle, onPress, style }: TipJarButtonProps) => {
  const titleHeight = useProductNameHeight();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Tips"
      onPress={onPress}
      style={[{ width: size, height: hideTitle ? size : size + titleHeight }, style]}
    >
      <Image
        source={require('./assets/tipJar.png')}
        resizeMode="contain"
        style={[styles.picture, { width: size, height: size }]}
      />
      {!hideTitle && <ListingName>Tips</ListingName>}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ picture: { borderRadius: 16 } });
