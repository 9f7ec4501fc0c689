/** A back arrow without a text beside it, so screen readers need a label. */
export const backArrowAlone = { headerBackTitle: ' ', headerBackAccessibilityLabel: 'Go back' } as const;
