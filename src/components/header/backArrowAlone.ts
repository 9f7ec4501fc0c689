/** No words stand beside the arrow, so screen readers need their own. */
export const backArrowAlone = { headerBackTitle: ' ', headerBackAccessibilityLabel: 'Go back' } as const;
