import { Circle, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

/** A person between two waves. */
export const SharePlayIcon = drawIcon({
  grid: [24, 24],
  size: [29, 29],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Circle cx={12} cy={9.6} r={2.7} fill={color} />
      <Path d="M6.9 18.6a5.1 4.6 0 0 1 10.2 0c0 .5-.4.9-.9.9H7.8a.9.9 0 0 1-.9-.9Z" fill={color} />
      <LinePath
        d="M6.9 6.4a6 6 0 0 0 0 6.4M17.1 6.4a6 6 0 0 1 0 6.4M3.7 4.4a9.8 9.8 0 0 0 0 10.4M20.3 4.4a9.8 9.8 0 0 1 0 10.4"
        color={color}
        width={1.5}
      />
    </>
  ),
});

export const WaveIcon = drawIcon({
  grid: [24, 24],
  size: [18, 18],
  shapes: (color) => (
    <LinePath
      d="M9 12.5V5.2a1.4 1.4 0 0 1 2.8 0V11V4a1.4 1.4 0 0 1 2.8 0v7V5.4a1.4 1.4 0 0 1 2.8 0v6.1V8.4a1.4 1.4 0 0 1 2.8 0V15a6.5 6.5 0 0 1-11.6 4l-3.9-5.3a1.5 1.5 0 0 1 2.3-1.9L9 14M3 7.5A6 6 0 0 1 5.8 3"
      color={color}
      width={1.6}
    />
  ),
});

const HEART = 'M12 20s-7.8-4.5-7.8-10.2A4.4 4.4 0 0 1 12 7a4.4 4.4 0 0 1 7.8 2.8C19.8 15.5 12 20 12 20Z';
export const WishIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  shapes: (color) => <LinePath d={`${HEART}M12 10.5v5M9.5 13h5`} color={color} width={1.6} />,
});
export const WishedIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  shapes: (color) => <Path d={HEART} fill={color} />,
});
