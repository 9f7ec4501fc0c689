import { memo } from 'react';
import { View } from 'react-native';
import { hexagonClipPath } from './hexagonClipPath';
import type { PolygonShapeProps } from './PolygonShape';

const hexagon: object = { clipPath: `polygon(${hexagonClipPath(20, { x: 0.4, y: 1 })})` };

export const PolygonShape = memo(({ size, style, children }: PolygonShapeProps) => (
  <View style={[hexagon, { width: size, height: size }, style]}>{children}</View>
));
