import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';

interface LayoutMeasurerProps {
  /** Shown until the layout is known. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: (layout: LayoutRectangle) => ReactNode;
}

/** A view that passes its own layout to its content. */
export const LayoutMeasurer = ({ fallback, style, children }: LayoutMeasurerProps) => {
  const [layout, setLayout] = useState<LayoutRectangle>();
  return (
    <View style={style} onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>
      {layout ? children(layout) : fallback}
    </View>
  );
};
