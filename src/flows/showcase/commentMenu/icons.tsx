import { Ellipse, Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

const lineIcon = (...lines: string[]) =>
  drawIcon({
    grid: [24, 24],
    size: [24, 24],
    fill: '#fff',
    shapes: (color) => lines.map((d) => <LinePath key={d} d={d} color={color} width={1.6} />),
  });

export const ReportIcon = lineIcon('M6.5 20V4.6c3.6-1.8 6.7 1.8 11 .2v8.6c-4.3 1.6-7.4-2-11-.2');
export const ProfileIcon = lineIcon(
  'M12 11.6a3.8 3.8 0 1 0 0-7.6 3.8 3.8 0 0 0 0 7.6Z',
  'M4.8 20c.5-3.9 3.4-5.8 7.2-5.8s6.7 1.9 7.2 5.8',
);
export const MentionIcon = lineIcon(
  'M12 15.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7Z',
  'M15.5 8.5v4.7c0 3.2 4.7 2.9 4.7-1.2a8.2 8.2 0 1 0-3.4 6.6',
);
export const CallIcon = lineIcon(
  'M5.5 7h8A1.5 1.5 0 0 1 15 8.5v7a1.5 1.5 0 0 1-1.5 1.5h-8A1.5 1.5 0 0 1 4 15.5v-7A1.5 1.5 0 0 1 5.5 7Z',
  'M15 11l5-2.8v7.6L15 13',
);
export const SendGiftIcon = lineIcon(
  'M5.5 11.5v8h13v-8M4 8h16v3.5H4ZM12 8v11.5',
  'M12 8C9.5 8 7.5 6.9 7.8 5.3 8.2 3.4 11.3 4 12 8c.7-4 3.8-4.6 4.2-2.7C16.5 6.9 14.5 8 12 8Z',
);
export const SendBadgeIcon = lineIcon(
  'M12 14.5a5.3 5.3 0 1 0 0-10.6 5.3 5.3 0 0 0 0 10.6Z',
  'M8.7 13.5 7.5 20.2l4.5-2.4 4.5 2.4-1.2-6.7',
);
export const BlockIcon = lineIcon(
  'M12 20.2a8.2 8.2 0 1 0 0-16.4 8.2 8.2 0 0 0 0 16.4Z',
  'M6.2 6.2l11.6 11.6',
);
export const MuteIcon = lineIcon('M4 5h16v11h-8.5L7 19.8V16H4Z', 'M9.8 8.3l4.4 4.4M14.2 8.3l-4.4 4.4');

export const ActionMenuCloseIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#fff',
  shapes: (color) => (
    <Path
      fill={color}
      fillRule="evenodd"
      d="M5.1 3.7 12 10.6l6.9-6.9 1.4 1.4L13.4 12l6.9 6.9-1.4 1.4L12 13.4l-6.9 6.9-1.4-1.4L10.6 12 3.7 5.1Z"
    />
  ),
});

export const EllipsisIcon = drawIcon({
  grid: [20, 4],
  size: [20, 4],
  fill: '#fff',
  shapes: (color) => [2, 10, 18].map((x) => <Ellipse key={x} cx={x} cy={2} rx={2} ry={1.52} fill={color} />),
});
