import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';

/** Shown before links that leave the app. */
export const ExternalLinkIcon = drawIcon({
  grid: [1024, 1024],
  size: [16, 16],
  fill: '#000000',
  shapes: (color) => (
    <LinePath d="M470 190H190v644h644V554M610 190h224v224M834 190 480 544" color={color} width={76} />
  ),
});
