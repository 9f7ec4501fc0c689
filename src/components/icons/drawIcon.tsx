import { memo, type ReactNode } from 'react';
import Svg from 'react-native-svg';
import { type IconProps, useSvgProps } from './useSvgProps';

type Drawing = {
  /** Width and height of the SVG's `viewBox`. */
  grid: [number, number];
  /** Width and height in points, unless the caller passes another size. */
  size: [number, number];
  fill?: string;
  shapes: (color: string | undefined) => ReactNode;
};

/** Makes an icon component: the colour is passed to the shapes, all other properties to the SVG. */
export const drawIcon = ({ grid, size, fill: ownFill, shapes }: Drawing) =>
  memo((props: IconProps) => {
    const { fill = ownFill, ...svg } = useSvgProps(props, ...size);
    return (
      <Svg {...svg} fill="none" viewBox={`0 0 ${grid[0]} ${grid[1]}`}>
        {shapes(fill)}
      </Svg>
    );
  });
