import { Circle, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const LOCK =
  'M28 38v-7a12 12 0 0 1 24 0v7M25 38h30a3 3 0 0 1 3 3v17a3 3 0 0 1-3 3H25a3 3 0 0 1-3-3V41a3 3 0 0 1 3-3Z';
const HEART = 'M40 56s-7.5-4.6-7.5-9.6a4 4 0 0 1 7.5-2 4 4 0 0 1 7.5 2c0 5-7.5 9.6-7.5 9.6Z';

/** A padlock with a heart. */
export const MembersIcon = drawIcon({
  grid: [80, 80],
  size: [80, 80],
  fill: '#FF424D',
  shapes: (color) => (
    <>
      <Circle cx={40} cy={40} r={40} fill="#FFECEE" />
      <LinePath d={LOCK} color={color} width={3} />
      <Path d={HEART} fill={color} />
    </>
  ),
});

/** A person and a plus sign. */
export const JoinIcon = drawIcon({
  grid: [80, 80],
  size: [80, 80],
  fill: '#FF424D',
  shapes: (color) => (
    <>
      <Circle cx={40} cy={40} r={40} fill="#FFECEE" />
      <Circle cx={33} cy={32} r={7.5} stroke={color} strokeWidth={3} />
      <LinePath d="M19 57c0-8 6-13 14-13s14 5 14 13M55 30v14M48 37h14" color={color} width={3} />
    </>
  ),
});
