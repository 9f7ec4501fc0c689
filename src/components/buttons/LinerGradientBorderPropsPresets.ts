/** Looks of a `LinearGradientBorder`. */
export const LinerGradientBorderPropsPresets = {
  /** The border looks like the soft shadow of a white box. */
  asShadow: {
    insideBackgroundColor: '#fff',
    linerGradientColors: ['rgba(0, 0, 0, 0.03)', 'rgba(0, 0, 0, 0.16)'],
  },
} as const;
