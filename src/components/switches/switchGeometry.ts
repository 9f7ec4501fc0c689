/** In layout units. */
export interface SwitchSize {
  thumb: number;
  margin: number;
  borderRadius: number;
}

export const switchSizes = {
  small: { thumb: 24, margin: 1, borderRadius: 3 },
  medium: { thumb: 32, margin: 1.5, borderRadius: 5 },
  large: { thumb: 41, margin: 2, borderRadius: 8 },
} satisfies Record<string, SwitchSize>;

const FULLY_ROUND = 1000;

export const switchGeometry = ({ thumb, margin, borderRadius }: SwitchSize, rounded: boolean) => {
  const trackWidth = 2 * thumb + 4 * margin + 2;
  return {
    trackWidth,
    trackHeight: thumb + 2 * margin + 2,
    offOffset: margin,
    onOffset: trackWidth - margin - thumb - 1,
    trackRadius: rounded ? FULLY_ROUND : borderRadius,
    thumbRadius: rounded ? FULLY_ROUND : borderRadius - margin,
  };
};
