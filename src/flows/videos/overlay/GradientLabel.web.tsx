import type { TextStyle } from 'react-native';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { kColors } from './kColors';

/** Compresses the gradient into the middle fifth of the label. */
const place = (location: number) => `${50 + (location - 0.5) * 21}%`;
const stops = kColors.map(([color, location]) => `${color} ${place(location)}`);
const fill = {
  backgroundImage: `linear-gradient(140deg, ${stops.join(', ')})`,
  backgroundClip: 'text',
} as TextStyle;

export const GradientLabel = (label: TypographyProps) => (
  <Typography.Label {...label} color="transparent" style={fill} />
);
