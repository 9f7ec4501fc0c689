import { Path } from 'react-native-svg';

/** A line of the icons: round ends and corners, 1.8 thick on a grid of 24. */
export const LinePath = ({ d, color, width = 1.8 }: { d: string; color?: string; width?: number }) => (
  <Path d={d} stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round" />
);
