import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

export const RefreshIcon = drawIcon({
  grid: [1024, 1024],
  size: [50, 50],
  shapes: (color) => (
    <LinePath
      d="M812 420A320 320 0 0 0 224 384M212 604a320 320 0 0 0 588 36M212 212v176h176M812 812V636H636"
      color={color}
      width={70}
    />
  ),
});
