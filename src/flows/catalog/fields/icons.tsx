import { Circle, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const AddIcon = drawIcon({
  grid: [32, 32],
  size: [32, 32],
  shapes: (color) => <LinePath d="M16 5v22M5 16h22" color={color} width={2.6} />,
});

export const ImageRemoveIcon = drawIcon({
  grid: [30, 30],
  size: [30, 30],
  shapes: () => (
    <>
      <Circle cx={17} cy={13} r={9} fill="rgba(0, 0, 0, 0.6)" />
      <Path d="M14 10l6 6M20 10l-6 6" stroke="white" strokeWidth={1.6} strokeLinecap="round" />
    </>
  ),
});

export const AdvancedSettingsIcon = drawIcon({
  grid: [20, 20],
  size: [20, 20],
  fill: 'black',
  shapes: (color) => (
    <>
      <LinePath d="M2.5 6h7M13.5 6h4M2.5 14h4M10.5 14h7" color={color} width={1.6} />
      <Circle cx={11.5} cy={6} r={2} stroke={color} strokeWidth={1.6} />
      <Circle cx={8.5} cy={14} r={2} stroke={color} strokeWidth={1.6} />
    </>
  ),
});

export const InfoIcon = drawIcon({
  grid: [16, 16],
  size: [16, 16],
  fill: '#8C8C8C',
  shapes: (color) => (
    <>
      <Circle cx={8} cy={8} r={6.8} stroke={color} strokeWidth={1.3} />
      <LinePath d="M8 7.4v3.8M8 4.8v.1" color={color} width={1.5} />
    </>
  ),
});

export const MoveUpIcon = drawIcon({
  grid: [20, 20],
  size: [20, 20],
  fill: 'black',
  shapes: (color) => <LinePath d="M10 16.5v-13M4.5 9 10 3.5 15.5 9" color={color} width={1.8} />,
});
