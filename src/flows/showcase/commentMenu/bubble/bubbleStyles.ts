import type { ExtendedComment } from '@/flows/showcase/commentMenu/ExtendedComment';

export interface BubbleGradient {
  /** The gradient's SVG id: two gradients with the same name must be the same. */
  name: string;
  /** From x1, y1 to x2, y2, as fractions of the shape's box. */
  direction: [x1: number, y1: number, x2: number, y2: number];
  stops: [offset: number, color: string][];
}
export type BubblePaint = string | BubbleGradient;

export interface BubbleStyle {
  stroke: BubblePaint;
  fill: BubblePaint;
  /** Text colour of labels and plain messages. */
  textFillPrimary: string;
  /** Text colour of names. */
  textFillSecondary: string;
  strokeWidth?: number;
}

/** For messages. */
const kBubbleStyleDark: BubbleStyle = {
  stroke: '#000',
  fill: 'rgba(0, 0, 0, 0.5)',
  textFillPrimary: '#FFFFFF',
  textFillSecondary: '#FFFFFF',
};
/** For events, such as a viewer who joins or buys something. */
const kBubbleStyleLight: BubbleStyle = {
  stroke: 'rgba(255, 255, 255, 0.7)',
  fill: 'rgba(156, 156, 156, 0.4)',
  textFillPrimary: 'rgba(255, 255, 255, 0.7)',
  textFillSecondary: '#FFFFFF',
  strokeWidth: 2,
};
const kBubbleGradientStyleLightBlue: BubbleStyle = {
  stroke: 'rgba(64, 169, 255, 0.5)',
  fill: {
    name: 'gradientLightBlue',
    direction: [0.5, 0, 0.55, 1],
    stops: [
      [0, 'rgba(132, 163, 233, 0.5)'],
      [1, 'rgba(223, 254, 230, 0.5)'],
    ],
  },
  textFillPrimary: '#D6E4FF',
  textFillSecondary: '#FFFFFF',
  strokeWidth: 2,
};

export const bubbleStyleOf = ({ type }: ExtendedComment) => {
  if (type === 'comment') return kBubbleStyleDark;
  return type === 'badgeEarned' ? kBubbleGradientStyleLightBlue : kBubbleStyleLight;
};
