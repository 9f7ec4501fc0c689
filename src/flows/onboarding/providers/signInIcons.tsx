import { Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

const apple =
  'M12.15 6.9c-.95 0-2.42-1.08-3.96-1.04a5.86 5.86 0 0 0-4.96 3.01c-2.12 3.68-.55 9.1 1.52 12.09 1.01 1.45 2.2 3.09 3.79 3.04 1.52-.07 2.09-.99 3.94-.99 1.83 0 2.35.99 3.96.95 1.63-.03 2.67-1.48 3.67-2.95a12.1 12.1 0 0 0 1.67-3.41c-.04-.02-3.19-1.23-3.22-4.86-.03-3.04 2.48-4.5 2.59-4.56-1.43-2.09-3.62-2.32-4.39-2.38-2-.15-3.67 1.1-4.61 1.1ZM15.53 3.83A5.1 5.1 0 0 0 16.77 0a5.3 5.3 0 0 0-3.53 1.82 4.9 4.9 0 0 0-1.27 3.71c1.34.1 2.72-.69 3.56-1.7Z';

export const AppleLogo = drawIcon({
  grid: [20, 24],
  size: [20, 24],
  shapes: (color) => <Path d={apple} fill={color} transform="translate(-1.6 0)" />,
});

export const EnvelopeIcon = drawIcon({
  grid: [24, 24],
  size: [15, 15],
  shapes: (color) => (
    <>
      <Rect x={2} y={4.5} width={20} height={15} rx={2.5} stroke={color} strokeWidth={1.8} />
      <Path d="m3 6.5 9 7 9-7" stroke={color} strokeWidth={1.8} strokeLinejoin="round" />
    </>
  ),
});
