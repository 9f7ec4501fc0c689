import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

export const EditIcon = drawIcon({
  grid: [1024, 1024],
  size: [16, 16],
  shapes: (color) => (
    <LinePath
      d="M512 171H256a85 85 0 0 0-85 85v512a85 85 0 0 0 85 85h512a85 85 0 0 0 85-85V512M427 597 853 171"
      color={color}
      width={84}
    />
  ),
});
