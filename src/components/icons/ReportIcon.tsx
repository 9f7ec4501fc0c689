import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';

/** A flag. */
export const ReportIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: '#000',
  shapes: (color) => <LinePath d="M6 20.5V4.2c4-2 7.4 2 12 .2v9.2c-4.6 1.8-8-2.2-12-.2" color={color} />,
});
