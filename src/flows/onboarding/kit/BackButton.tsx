import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Polygon } from 'react-native-svg';
import { spx } from '@/components/forms/spx';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const CHEVRON =
  '16.5089,5.41421 15.0946,4 7.31647,11.7782 7.31801,11.7797 7,12.0977 15.0947,20.1924 16.5089,18.7782 9.82688,12.0962';

interface BackButtonProps {
  scaled?: Rpx;
  iconSize?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const BackButton = ({ scaled = spx, iconSize = scaled(24), onPress, style }: BackButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Back"
    onPress={onPress}
    style={[styles.box, style]}
  >
    <Svg width={iconSize} height={iconSize} viewBox="0 0 24 24">
      <Polygon points={CHEVRON} fill="white" fillRule="evenodd" />
    </Svg>
  </TouchableOpacity>
);

interface WiredBackButtonProps extends Omit<BackButtonProps, 'iconSize'> {
  /** False hides the button. Without a page to go back to it is always hidden. */
  canGoBack?: boolean;
}

/** Always goes back one page; `onPress` is called before that. When hidden, the button still takes up its space. */
export const WiredBackButton = ({ canGoBack, scaled, onPress, style }: WiredBackButtonProps) => {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { rpx, dimens, isTablet } = useResponsiveContext();
  const scale = scaled ?? rpx;
  const units = dimens.width <= 375 ? 36 : 50;
  const height = scale(units);
  if (canGoBack === false || !navigation.canGoBack()) return <View style={{ marginTop: top, height }} />;
  return (
    <BackButton
      scaled={scale}
      iconSize={scale(isTablet ? 36 : 24)}
      onPress={() => {
        onPress?.();
        navigation.goBack();
      }}
      style={[{ marginTop: top, width: height, height, marginLeft: scale(50 - units) }, style]}
    />
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
