import { Circle, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

/** A parcel with a bow, and a dollar tag. */
export const FreeItemDrawing = drawIcon({
  grid: [160, 160],
  size: [160, 160],
  shapes: () => (
    <>
      <Circle cx={80} cy={80} r={72} fill="#F1ECFE" />
      <Rect x={42} y={72} width={76} height={52} rx={6} fill="#794CF5" />
      <Rect x={36} y={56} width={88} height={20} rx={6} fill="#5B2FD6" />
      <Rect x={73} y={56} width={14} height={68} fill="#E4FF5F" />
      <Path
        d="M80 55c-9-19-31-21-31-8 0 9 18 10 31 8Zm0 0c9-19 31-21 31-8 0 9-18 10-31 8Z"
        stroke="#E4FF5F"
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Circle cx={122} cy={112} r={19} fill="white" />
      <LinePath
        d="M128 106c-1.500-3-4-4-6.500-4-3.500 0-6 2-6 5 0 7 13 3 13 10 0 3-2.500 5-6.500 5-3 0-5.500-1.500-7-4M122 98v28"
        color="#5B2FD6"
        width={2.6}
      />
    </>
  ),
});
