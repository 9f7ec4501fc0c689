import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

interface LayoutMeasurerProps {
  /** Until there is a layout. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: (layout: LayoutRectangle) => ReactNode;
}

/** A cell whose content wants to know its size. */
export const LayoutMeasurer = ({ fallback, style, children }: LayoutMeasurerProps) => {
  const [layout, setLayout] = useState<LayoutRectangle>();
  return (
    <View style={style} onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>
      {layout ? children(layout) : fallback}
    </View>
  );
};
