import { Circle, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const size: [number, number] = [24, 24];
const glyph = { grid: size, size, fill: '#fff' };

export const MessageIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <Path
      d="M12 3.5c5 0 9 3.3 9 7.5s-4 7.5-9 7.5c-1 0-1.9-.1-2.8-.4-1.3 1.3-3.1 2.2-5.2 2.4.9-1.1 1.5-2.3 1.6-3.7C4 15.4 3 13.3 3 11c0-4.2 4-7.5 9-7.5Z"
      fill={color}
    />
  ),
});

export const InstagramIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <>
      <Rect x={3.5} y={3.5} width={17} height={17} rx={5} stroke={color} strokeWidth={1.8} />
      <Circle cx={12} cy={12} r={4} stroke={color} strokeWidth={1.8} />
      <Circle cx={16.9} cy={7.1} r={1.1} fill={color} />
    </>
  ),
});

export const TwitterIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <Path
      d="M21.5 6.1c-.7.3-1.45.520-2.24.610a3.9 3.9 0 0 0 1.71-2.15c-.75.450-1.59.770-2.47.940a3.89 3.89 0 0 0-6.63 3.55A11.05 11.05 0 0 1 3.85 4.98a3.89 3.89 0 0 0 1.2 5.2 3.87 3.87 0 0 1-1.76-.49v.05a3.89 3.89 0 0 0 3.12 3.82c-.57.150-1.17.180-1.75.070a3.89 3.89 0 0 0 3.64 2.7A7.81 7.81 0 0 1 2.5 17.95 11.02 11.02 0 0 0 8.47 19.7c7.16 0 11.07-5.93 11.07-11.07l-.01-.5c.76-.55 1.42-1.24 1.97-2.03Z"
      fill={color}
    />
  ),
});

export const MailIcon = drawIcon({
  ...glyph,
  shapes: (color) => <LinePath d="M4.5 6h15v12h-15ZM4.5 7l7.5 6 7.5-6" color={color} />,
});

export const LinkIcon = drawIcon({
  ...glyph,
  shapes: (color) => (
    <LinePath
      d="M10 13.5a4 4 0 0 0 5.7.2l3-3a4 4 0 0 0-5.7-5.7l-1 1M14 10.5a4 4 0 0 0-5.7-.2l-3 3a4 4 0 0 0 5.7 5.7l1-1"
      color={color}
    />
  ),
});
