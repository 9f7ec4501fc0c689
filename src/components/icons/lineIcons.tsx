import { Circle, Rect } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

const line = (d: string, fill: string, size: number) =>
  drawIcon({
    grid: [24, 24],
    size: [size, size],
    fill,
    shapes: (color) => <LinePath d={d} color={color} />,
  });

const box =
  'M7 3.9h10A3.1 3.1 0 0 1 20.1 7v10a3.1 3.1 0 0 1-3.1 3.1H7A3.1 3.1 0 0 1 3.9 17V7A3.1 3.1 0 0 1 7 3.9Z';

export const CheckedIcon = line(`${box}M8 12.2l2.8 2.8L16 9.4`, Colors.Lime, 24);
export const UncheckedIcon = line(box, Colors.White, 24);
export const ChevronIcon = line('M9.5 6l6 6-6 6', Colors.Gray3, 24);
export const BackIcon = line('M14.5 5l-7 7 7 7', Colors.White, 24);
export const CloseIcon = line('M7 7l10 10M17 7 7 17', Colors.Gray3, 24);

export const CopyIcon = line(
  'M10.5 8.5h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2ZM5 15.5a1.5 1.5 0 0 1-1.5-1.5V5.5a2 2 0 0 1 2-2H14A1.5 1.5 0 0 1 15.5 5',
  Colors.White,
  18,
);
export const ReplyIcon = line('M9 5 4 10l5 5M4 10h9.5a6.5 6.5 0 0 1 6.5 6.5V19', Colors.White, 18);
export const ReportIcon = line('M5 21V4M5 4.5h12.5l-2.5 4.5 2.5 4.5H5', Colors.White, 18);
export const ProfileIcon = line(
  'M12 3.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM4.5 20.5a7.5 6 0 0 1 15 0',
  Colors.White,
  18,
);
export const BackToBottomIcon = line('M12 4v12M6.5 10.5 12 16l5.5-5.5M5.5 20h13', Colors.Lime, 10);

export const EllipsisIcon = drawIcon({
  grid: [24, 24],
  size: [16, 16],
  fill: Colors.Gray1,
  shapes: (color) => [5, 12, 19].map((x) => <Circle key={x} cx={x} cy={12} r={2.1} fill={color} />),
});

export const AddIcon = drawIcon({
  grid: [50, 51],
  size: [50, 51],
  fill: Colors.Lime,
  shapes: (color) => (
    <>
      <Circle cx={25} cy={25.5} r={12} fill={color} />
      <LinePath d="M25 20v11M19.5 25.5h11" color={Colors.Black} width={2} />
    </>
  ),
});

/** A placeholder for lines of text beside a picture. */
export const ShadedBarsIcon = drawIcon({
  grid: [75, 11],
  size: [75, 11],
  fill: Colors.White,
  shapes: (color) => (
    <>
      <Rect width={75} height={4} rx={2} fill={color} opacity={0.24} />
      <Rect y={7} width={48} height={4} rx={2} fill={color} opacity={0.14} />
    </>
  ),
});
