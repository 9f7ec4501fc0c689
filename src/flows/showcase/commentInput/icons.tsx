import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const CommentIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => (
    <LinePath
      d="M12 4.2c5 0 8.7 3.2 8.7 7.4S17 19 12 19c-1 0-2-.1-2.9-.4L4.4 20.4l1-3.7c-1.4-1.3-2.1-3-2.1-5.1C3.3 7.4 7 4.2 12 4.2ZM8.3 10.3h7.4M8.3 13.5h4.7"
      color={color}
    />
  ),
});

export const SendIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => <LinePath d="M12 19.5V5M5.5 11.3 12 4.8l6.5 6.5" color={color} width={2.4} />,
});
