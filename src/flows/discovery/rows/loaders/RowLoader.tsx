import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { type DrawnShape, ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useDiscoveryContentLoader } from './useDiscoveryContentLoader';

interface RowLoaderProps {
  containerWidth: number;
  width: number;
  height: number;
  containerPadding: number;
  shapes: DrawnShape[];
  style?: StyleProp<ViewStyle>;
}

/** The placeholder of a row; scrollable, like the row itself. */
export const RowLoader = ({ containerWidth, containerPadding, style, ...drawing }: RowLoaderProps) => {
  const { bgColor, fgColor } = useDiscoveryContentLoader();
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
    >
      <ShimmerDrawing key={containerWidth} {...drawing} bgColor={bgColor} fgColor={fgColor} />
    </ScrollView>
  );
};
