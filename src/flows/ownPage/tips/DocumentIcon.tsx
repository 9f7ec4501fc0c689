import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';

export const DocumentIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Lime,
  shapes: (color) => (
    <LinePath
      d="M13.5 3H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V8.5ZM13.5 3v5.5H19M8.5 13h7M8.5 16.5h5"
      color={color}
    />
  ),
});
