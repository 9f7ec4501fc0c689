/** Looks of a `LinearGradientBorder`. */
export const LinerGradientBorderPropsPresets = {
  /** The edge reads as the soft shadow of a white box. */
  asShadow: {
    insideBackgroundColor: '#fff',
    linerGradientColors: ['rgba(0, 0, 0, 0.03)', 'rgba(0, 0, 0, 0.16)'],
  },
} as const;
