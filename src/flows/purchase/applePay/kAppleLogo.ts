/** Apple's own font draws its logo here. */
export const kAppleLogo = '\uF8FF';
